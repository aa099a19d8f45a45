namespace ZarnGame;

/// <summary>A spirit that acts at its holder's turn ends, and also on its arrival when somebody else cast it.</summary>
public abstract class TurnEndGodBuffBase(int roundCount, int casterIndex) : GodBuffBase(roundCount, casterIndex)
{
    protected override bool CountsCurrentTurn(int holder) => true;

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) => Act(buffCarrier.ownerPlayer);

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) =>
        playerIndex == casterIndex ? null : Act(model.players[playerIndex]);

    protected abstract List<DisplayActionBase> Act(PlayerBase holder);
}
