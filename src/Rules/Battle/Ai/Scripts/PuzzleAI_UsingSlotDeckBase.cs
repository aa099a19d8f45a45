namespace ZarnGame;

/// <summary>Base of scripted players that play from a slot deck. There is no such player yet.</summary>
public abstract class PuzzleAI_UsingSlotDeckBase : PuzzleAIBase
{
    protected AI_SlotDeckExcelEntity? slotDeckExcel;

    public override void Init(AIPlayerData personality)
    {
        base.Init(personality);
        slotDeckExcel = puzzleExcel == null ? null : AI_SlotDeckExcelManager.Instance.GetDataByID(puzzleExcel.ai_SlotDeckExcelId);
    }

    public static AbstractZarnCardBase? GetSlotDeckCard(PlayerBase ownPlayer) => ownPlayer.GetSlotDeckFirstCard();
}
