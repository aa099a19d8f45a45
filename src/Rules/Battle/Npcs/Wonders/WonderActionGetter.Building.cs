namespace ZarnGame;

// Offers to build and to raise, and what a simulation does in their place.
public partial class WonderActionGetter
{
    /// <summary>The offer is also made to a player who can't pay, with nothing to choose.</summary>
    private List<DisplayActionBase> OnStay_Empty(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        List<EWonderType> allowed = player.currentMana >= GetCostOfLevelUpWonder(1) ? getAllowWonderType(model.arenaData) : [];
        return [new SelectBuildWonderDA(player.playerIndex, wonder.index, allowed, originLevel: 0, canCancel: true)];
    }

    /// <summary>The offer to raise the wonder.</summary>
    public List<DisplayActionBase> OnStay_GetUpgradeList(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        var canRise = wonder.wonderType != EWonderType.Empty && wonder.ownRace == player.info.belongRace
            && wonder.level < GameDefinitions.Instance.BATTLE_MAX_WONDER_LEVEL;
        return canRise ? [new SelectBuildWonderDA(player.playerIndex, wonder.index, [wonder.wonderType], wonder.level, canCancel: true)] : [];
    }

    /// <summary>In place of the offers, in an AI's simulation.</summary>
    public List<DisplayActionBase> OnStay_AI_AutoLevelUp(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        var isEmpty = wonder.wonderType == EWonderType.Empty;
        var mayBuild = isEmpty || (wonder.ownRace == player.info.belongRace && wonder.level < GameDefinitions.Instance.BATTLE_MAX_WONDER_LEVEL);
        var level = isEmpty ? 1 : wonder.level + 1;
        if (!mayBuild || player.currentMana < GetCostOfLevelUpWonder(level)) return [];
        var type = isEmpty ? EWonderType.MissileBase : wonder.wonderType;
        return
        [
            new ModifyManaDA(player.playerIndex, -GetCostOfLevelUpWonder(level), EModifyManaSourceType.ConstructWonder, false, true, true),
            new BuildWonderDA(
                player.info.belongRace, wonder.index, type, level, isNotBuild: false, isServerForceAction: false,
                player.GetWonderSkinId(type), manaNotEnoughToBuild: false) { builderIndex = player.playerIndex },
        ];
    }
}
