namespace ZarnGame;

/// <summary>A stage of the tutorial, or a grant for testers. Its flag name is also the code that requests it.</summary>
/// <remarks>Despite their names, most of these steps give the ordinary rewards of the tutorial.</remarks>
/// <param name="addSkipFlag">Records the flag, after which the step is refused.</param>
public abstract class TutorialCheatGOPBase(string flagName, bool addSkipFlag) : GameOPBase
{
    public const int STARTING_DIAMOND = 20;
    public const int LEVEL_UP_CARD_ID = 2;
    public const int MISSILE_LEVELUP_COST = 25;

    /// <summary>The type of the chests for the scripted battles after the first.</summary>
    public const string LaterChestType = "free_special";

    /// <summary>What the step gives. It only builds the list; whoever runs the step applies it.</summary>
    public FinalRewardData? finalReward { get; protected set; }

    /// <summary>The type of the chest that the step earns, if any. Whoever runs the step on the server rolls and stores it.</summary>
    public string? ChestType { get; protected set; }

    /// <summary>
    /// Whether only tutorials that no new account gets know the step. What it gives, a new player gets elsewhere: the gift for the name with the reward
    /// for all fights, and the arena story's card from its campaign.
    /// </summary>
    public bool IsOfEarlierTutorial => this
        is Tutorial_Arena2_Story_GetReward_CheatGOP or Tutorial_FinishChangeName_CheatGOP or EconomicStepBase or Tutorial_GetPreloginReward_CheatGOP
        or Tutorial_LevelupCard_Before_CheatGOP or Tutorial_OldPlayerBackgroundDecos_CheatGOP or Tutorial_TimeLimitShopBonus_CheatGOP
        or Tutorial_FinishBattle_2_CheatGOP or Tutorial_FinishBattle_3_CheatGOP;

    protected static GameDefinitions Definitions => GameDefinitions.Instance;

    /// <returns><c>null</c> if no step has this code.</returns>
    public static TutorialCheatGOPBase? Create(string? cheatCode, bool addSkipFlag) => cheatCode switch
    {
        Tutorial_Arena2_Story_GetReward_CheatGOP.FLAG_NAME => new Tutorial_Arena2_Story_GetReward_CheatGOP(addSkipFlag),
        Tutorial_FinishBattle_CheatGOP.FLAG_NAME => new Tutorial_FinishBattle_CheatGOP(addSkipFlag),
        Tutorial_FinishBattle_2_CheatGOP.FLAG_NAME => new Tutorial_FinishBattle_2_CheatGOP(addSkipFlag),
        Tutorial_FinishBattle_3_CheatGOP.FLAG_NAME => new Tutorial_FinishBattle_3_CheatGOP(),
        Tutorial_FinishChangeName_CheatGOP.FLAG_NAME => new Tutorial_FinishChangeName_CheatGOP(addSkipFlag),
        Tutorial_FinishEconomic_CheatGOP.FLAG_NAME => new Tutorial_FinishEconomic_CheatGOP(),
        Tutorial_FinishEconomic_New_CheatGOP.FLAG_NAME => new Tutorial_FinishEconomic_New_CheatGOP(),
        Tutorial_GetAllDecos_CheatGOP.FLAG_NAME => new Tutorial_GetAllDecos_CheatGOP(),
        Tutorial_GetAllItems_CheatGOP.FLAG_NAME => new Tutorial_GetAllItems_CheatGOP(addSkipFlag),
        Tutorial_GetPreloginReward_CheatGOP.FLAG_NAME => new Tutorial_GetPreloginReward_CheatGOP(addSkipFlag),
        Tutorial_LevelupCard_Before_CheatGOP.FLAG_NAME => new Tutorial_LevelupCard_Before_CheatGOP(),
        Tutorial_QuibSkinBonus_CheatGOP.FLAG_NAME => new Tutorial_QuibSkinBonus_CheatGOP(),
        Tutorial_MixTutorial_GetReward_CheatGOP.FLAG_NAME => new Tutorial_MixTutorial_GetReward_CheatGOP(addSkipFlag),
        Tutorial_NewbieShopBonus_CheatGOP.FLAG_NAME => new Tutorial_NewbieShopBonus_CheatGOP(),
        Tutorial_OldPlayerBackgroundDecos_CheatGOP.FLAG_NAME => new Tutorial_OldPlayerBackgroundDecos_CheatGOP(),
        Tutorial_SetDefaultDecos_CheatGOP.FLAG_NAME => new Tutorial_SetDefaultDecos_CheatGOP(addSkipFlag),
        Tutorial_TimeLimitShopBonus_CheatGOP.FLAG_NAME => new Tutorial_TimeLimitShopBonus_CheatGOP(),
        _ => null,
    };

    public override GameOPResultCode check(PlayerData playerData) => playerData.HasFlag(flagName) ? GameOPResultCode.FlagIsExist : GameOPResultCode.Success;

    public virtual TutorialCheatResponse GenerateResponse() => new(result, flagName, addSkipFlag: addSkipFlag, finalReward: finalReward);

    /// <summary>Repeats on the client what the server has done.</summary>
    public GameOPResultCode ExecuteFromResponse(PlayerData playerData, TutorialCheatResponse res)
    {
        if (res.result.IsGeneralSuccsess()) execute(playerData);
        return res.result;
    }

    protected sealed override void Apply(PlayerData playerData)
    {
        if (addSkipFlag) playerData.SetFlag(flagName, "true");
        Take(playerData);
    }

    /// <summary>What the step does besides recording its flag.</summary>
    protected virtual void Take(PlayerData playerData) { }

    protected static SingleFinalRewardData Amount(FinalRewardType type, int quantity, string id = "") =>
        new() { rewardType = type, quantity = quantity, stringParam = id };

    protected static SingleFinalRewardData Cards(int cardId, int quantity) =>
        new() { rewardType = FinalRewardType.SpecificCard, intParam = cardId, quantity = quantity };

    protected static SingleFinalRewardData[] GraduationMoney() =>
        [Amount(FinalRewardType.Money, 200), Amount(FinalRewardType.Soul, 200), Amount(FinalRewardType.Diamond, 10)];

    protected static SingleFinalRewardData DrawRewardHero() => Cards(
        Definitions.SHOW_SECOND_REWARD_CHAR && RandomGenerator.nextInt(0, 2) == 1 ? Definitions.TUTORIAL_REWARD_CHAR2_ID : Definitions.TUTORIAL_REWARD_CHAR1_ID,
        10);

    protected static void AddLevelUpMoney(PlayerData playerData) =>
        new ApplyFinalRewardGOP(Amount(FinalRewardType.Money, MISSILE_LEVELUP_COST)).execute(playerData);

    /// <summary>Only these tutorial types have scripted battles after the first.</summary>
    protected static string? LaterChestFor(PlayerData playerData) => playerData.playerDBEntity!.tutorialType is 2 or 3 ? LaterChestType : null;

    protected static DeckDBEntity? FirstDeck(PlayerData playerData) => playerData.playerDeck is { Count: > 0 } decks ? decks[decks.Keys.Min()] : null;

    protected static void ResetLastBattleDeck(PlayerData playerData)
    {
        if (FirstDeck(playerData) is { } deck) playerData.playerLastBattleDeck = new(deck);
    }
}
