namespace ZarnGame;

public class GodWealthNPC : GodNPCBase
{
    public GodWealthNPC(int cardId, int cardLevel) : base(EGodType.Wealth, cardId, cardLevel, priorityIndex: 2) { }

    public GodWealthNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Wealth, card, aliveTurns, priorityIndex) { }

    /// <summary>The spirit's text has a second placeholder, which is left empty.</summary>
    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param3, ""];
}
