namespace ZarnGame;

public class GodWealthNPC : GodNPCBase
{
    public GodWealthNPC(int cardId, int cardLevel) : base(EGodType.Wealth, cardId, cardLevel, priorityIndex: 2) { }

    public GodWealthNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Wealth, card, aliveTurns, priorityIndex) { }

    protected override int BannerCardId => GameDefinitions.Instance.CARD_ID_GodWealth;

    /// <summary>The spirit's text has a second placeholder, which is left empty.</summary>
    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param3, ""];
}
