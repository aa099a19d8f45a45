using Engine;

namespace ZarnGame.Battle;

/// <summary>A card for flights with the face that the hand's cards have.</summary>
public class BattleCardForAnimationNew : BattleCardBehaviourBase
{
    [Part] public CardInfoDisplay _display = null!;

    /// <summary>Returns before the face is ready.</summary>
    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        base.SetData(player, card, runtimeType);
        if (player is not null && card is not null) _display.SetUpDisplay(NextGenerationBattleCard.InfoOf(card, player)).Forget();
    }
}
