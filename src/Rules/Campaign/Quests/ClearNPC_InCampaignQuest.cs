namespace ZarnGame;

/// <summary>Play cards that each remove as many NPCs as the second parameter says.</summary>
public class ClearNPC_InCampaignQuest : CardWindowQuestBase
{
    private int clearCount;

    protected virtual bool Counts(NPCRemoveDA removal) => true;

    protected override void OnCardPlayed() => Reach(0);

    protected override void OnRemoved(NPCRemoveDA removal)
    {
        if (Counts(removal)) Reach(clearCount + 1);
    }

    private void Reach(int count)
    {
        clearCount = count;
        if (count < QuestParameters.NumberOf(mission.secondParam, otherwise: 1)) return;
        mProgress++;
        canCount = false;
    }
}
