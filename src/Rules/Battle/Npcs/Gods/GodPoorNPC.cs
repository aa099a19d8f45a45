/*
 * The god of poverty on the board, with rank 4 when the map places it; possession is left to
 * GodNPCBase.
 */
namespace ZarnGame;

public class GodPoorNPC : GodNPCBase
{
    public GodPoorNPC(int cardId, int cardLevel) : base(EGodType.Poor, cardId, cardLevel, priorityIndex: 4) { }

    public GodPoorNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Poor, card, aliveTurns, priorityIndex) { }

    /// <summary>
    /// The sign is turned for display, so a param2 of -50 reads as 50.
    /// </summary>
    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [-row.param2];
}
