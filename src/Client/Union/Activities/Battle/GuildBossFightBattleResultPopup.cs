/*
 * Adapts the common result popup to boss fights: Init swaps in a player block without a rating,
 * ShowReward lists the ingredients gained, and the way back leads to the shopping event.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Closes a boss fight with the ingredients that it has brought, and leads back to the union's tab.</summary>
[ResultOf(EGameMode.GuildBossFight)]
public class GuildBossFightBattleResultPopup : BattleResultPopup
{
    [Part] public BattleRewardPre_ShopIngredient battleRewardPre_ShopIngredient = null!;
    /// <summary>Takes the place of the usual block.</summary>
    [Part] public GuildBossFightBattleResultPlayerInfo battleResultPlayerInfoPre_UnionBossFight = null!;

    public override void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        // The old block must be hidden before selfInfo is pointed at the new one, and base.Init
        // runs last so that it works with the replacement.
        selfInfo.Object.Active = false;
        battleResultPlayerInfoPre_UnionBossFight.Transform.SetParent(selfInfo.Transform.Parent, keepWorldPlace: false);
        (selfInfo = battleResultPlayerInfoPre_UnionBossFight).Object.Active = true;
        base.Init(controller, gameOverDA);
    }

    public override void OnClick_BackToMenu()
    {
        Bridge.FinishBattlePreTo();
        Bridge.FinishBattleForUnionActivity(this, EUnionSubType.ShoppingEvent);
    }

    protected override void ShowReward(FinishBattleEvent? finish)
    {
        // Rows are added once. Without a saved battle the flag stays unset, so a later call can
        // still add them.
        if (alreadyShowReward || savedBattleModel is null) return;
        alreadyShowReward = true;
        foreach (var gain in IngredientGain.In(savedBattleModel)) NewItem(battleRewardPre_ShopIngredient).SetData(gain);
    }
}
