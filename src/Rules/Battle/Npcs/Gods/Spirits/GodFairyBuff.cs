namespace ZarnGame;

/// <summary>Gives mana at its holder's turn starts.</summary>
public class GodFairyBuff : GodBuffBase
{
    private readonly int mana;

    public GodFairyBuff(int casterIndex, int roundCount, int mana) : base(roundCount, casterIndex)
    {
        godKey = EGodType.Fairy;
        utilityType = EBuffUtilityType.PositiveSpirit;
        this.mana = mana;
    }

    protected override int PointsPerThreeRounds => 30;

    /// <summary>The turn's income has come already.</summary>
    protected override bool CountsCurrentTurn(int holder) => false;

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model) =>
        [GiveMana(buffCarrier.ownerPlayer.playerIndex, mana)];
}
