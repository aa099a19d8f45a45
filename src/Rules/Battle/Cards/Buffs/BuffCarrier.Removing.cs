namespace ZarnGame;

public partial class BuffCarrier
{
    /// <summary>The buffs that a new exclusive one displaces: those of its class, and spirits of the same god.</summary>
    public List<DisplayActionBase> RemoveSameBuff(AbilityBuffBase buff, BattleModel model)
    {
        var actions = buff is GodBuffBase god ? Remove(model, carried => (carried as GodBuffBase)?.godKey == god.godKey) : [];
        actions.AddRange(Remove(model, carried => carried.GetType() == buff.GetType()));
        return actions;
    }

    public List<DisplayActionBase> RemoveCertainTypeBuff(EBuffType type, List<EBuffUtilityType> utilities, BattleModel model) =>
        Remove(model, buff => buff.BuffType == type && utilities.Contains(buff.utilityType));

    public List<DisplayActionBase> RemoveUtilityTypeBuff(List<EBuffUtilityType> utilities, BattleModel model) =>
        [.. Removable(utilities).SelectMany(buff => buff.OnRemoveSelf(model))];

    public List<DisplayActionBase> RemoveNewestForCertainUtilityTypeBuff(int count, List<EBuffUtilityType> utilities, BattleModel model) =>
        [.. Removable(utilities).Reverse().Take(count).SelectMany(buff => buff.OnRemoveSelf(model))];

    /// <summary>Called when a player dies: removes that player's spirits from this holder, or all buffs if the holder died.</summary>
    public List<DisplayActionBase> RemoveAllGodBuffFromPlayer(BattleModel model, int playerIndex) =>
        Remove(model, buff => playerIndex == ownerPlayer.playerIndex || IsSpiritOf(buff, playerIndex));

    private List<DisplayActionBase> Remove(BattleModel model, Func<AbilityBuffBase, bool> isMeant)
    {
        var actions = new List<DisplayActionBase>();
        foreach (var buff in Buffs)
            if (isMeant(buff)) actions.AddRange(buff.OnRemoveSelf(model));
        return actions;
    }

    /// <summary>For <see cref="RemoveBuffDA"/> only.</summary>
    public void RemoveBuff(int buffId) => buffDictionary.Remove(buffId);
}
