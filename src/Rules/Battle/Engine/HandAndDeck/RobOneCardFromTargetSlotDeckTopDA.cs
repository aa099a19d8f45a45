namespace ZarnGame;

public class RobOneCardFromTargetSlotDeckTopDA(
    int loseCardPlayerIndex, int gainCardPlayerIndex, int cardLevel, ECardGetType cardGetType) : DisplayActionBase
{
    public int LoseCardPlayerIndex { get; } = loseCardPlayerIndex;
    public int GainCardPlayerIndex { get; } = gainCardPlayerIndex;
    /// <summary>The level at which the thief gets the card, whatever it was.</summary>
    public int CardLevel { get; } = cardLevel;
    public ECardGetType CardGetType { get; } = cardGetType;

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();
}
