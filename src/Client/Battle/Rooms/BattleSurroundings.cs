namespace ZarnGame.Client;

/// <summary>Connects a battle to the kinds of seats and to the campaign's quests.</summary>
internal sealed class BattleSurroundings : IBattleSurroundings
{
    public Type? ExecutorOf(BattleInputType seat) => BattleInputTypeGetter.Get(seat);

    public void ResumeQuests(BattleCampaignManager quests) => QuestBars.Resume(quests);

    public void UpdateQuests(List<InCampaignQuestBase> quests) => QuestBars.Update(quests);
}
