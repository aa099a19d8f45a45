/*
 * The god of fortune on the board, with rank 1 when the map places it; possession is left to
 * GodNPCBase.
 */
namespace ZarnGame;

public class GodFortuneNPC : GodNPCBase
{
    public GodFortuneNPC(int cardId, int cardLevel) : base(EGodType.Fortune, cardId, cardLevel, priorityIndex: 1) { }

    public GodFortuneNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Fortune, card, aliveTurns, priorityIndex) { }

    /// <summary>
    /// The text's first placeholder takes param2 and the second param3.
    /// </summary>
    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param2, row.param3];
}
