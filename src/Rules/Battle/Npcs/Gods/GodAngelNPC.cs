/*
 * The angel on the board, with rank 0 when the map places it; possession is left to GodNPCBase.
 */
namespace ZarnGame;

public class GodAngelNPC : GodNPCBase
{
    public GodAngelNPC(int cardId, int cardLevel) : base(EGodType.Angel, cardId, cardLevel, priorityIndex: 0) { }

    public GodAngelNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex) : base(EGodType.Angel, card, aliveTurns, priorityIndex) { }

    /// <summary>
    /// The text's first placeholder takes param2 and the second param3.
    /// </summary>
    protected override List<object> GetShownNumbers(CardLevelExcelEntity row) => [row.param2, row.param3];
}
