namespace ZarnGame.Battle;

/// <summary>What a battle asks of the game around it. The game's one class that implements it is found by type.</summary>
public interface IBattleSurroundings
{
    private static readonly Lazy<IBattleSurroundings> OfGame = new(static () => ScreenAssemblies.Instances<IBattleSurroundings>().Single());

    public static IBattleSurroundings Current => OfGame.Value;

    /// <summary>The class that plays a seat of this kind; <c>null</c> for a seat without executor.</summary>
    Type? ExecutorOf(BattleInputType seat);

    /// <summary>Shows the quests of a resumed campaign fight as the rules have counted them.</summary>
    void ResumeQuests(BattleCampaignManager quests);

    void UpdateQuests(List<InCampaignQuestBase> quests);
}
