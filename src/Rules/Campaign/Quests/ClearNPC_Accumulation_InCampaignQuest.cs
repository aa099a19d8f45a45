namespace ZarnGame;

/// <summary>Remove NPCs with cards, over the whole battle. The second parameter lists their types.</summary>
public class ClearNPC_Accumulation_InCampaignQuest : CardWindowQuestBase
{
    private List<ENPCType> mNPCNameList => field ??= QuestParameters.ListOf<ENPCType>(mission.secondParam);

    protected override void OnRemoved(NPCRemoveDA removal) => mProgress += mNPCNameList.Matches(removal.removeNPC?.npcType);
}
