using Engine;

namespace ZarnGame.Battle;

/// <summary>A rival's card with the face that cards of the hand have. It has no secret back.</summary>
public class BattleUseCardNew : BattleUseCard
{
    [Part] public CardInfoDisplay _cardInfoDisplayer = null!;

    protected override void ShowFace(PlayerBase player, AbstractZarnCardBase card, bool useSecretCardBack) =>
        _cardInfoDisplayer.SetUpDisplay(NextGenerationBattleCard.InfoOf(card, player)).Forget();
}
