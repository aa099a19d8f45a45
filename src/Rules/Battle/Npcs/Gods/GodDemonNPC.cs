namespace ZarnGame;

public class GodDemonNPC : GodNPCBase
{
    public GodDemonNPC(int cardId, int cardLevel) : base(EGodType.Demon, cardId, cardLevel, priorityIndex: 3) { }

    public GodDemonNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Demon, card, aliveTurns, priorityIndex) { }

    /// <summary>Simulations take every demon for the common one, and count one bite of it at once.</summary>
    public override void PreExecuteWhenTrigger(BattleModel model, int stepperIndex)
    {
        base.PreExecuteWhenTrigger(model, stepperIndex);
        if (stepperIndex != model.currentPlayerIndex) model.players[stepperIndex].currentLife -= (int)card.cardLevelExcel!.param2;
    }

    protected override GodBuffBase MakeSimulatedSpirit(int casterIndex) =>
        new GodDemonBuff(casterIndex, 0, card.GetArea(), (int)card.cardLevelExcel!.param2);
}
