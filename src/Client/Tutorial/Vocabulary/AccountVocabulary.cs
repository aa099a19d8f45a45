/*
 * Answers tutorial conditions from the player's record, the campaigns and the rows of system
 * constraints. Each entry pairs a condition type with a reader, and the base class merges this
 * table with those of the other vocabularies. Readers of the record go through Of and those of a
 * feature's limits through Constraint, so that a condition can set one against the other. Nothing
 * is kept here between calls.
 */
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>The player's record, and the requirements of features to compare it with.</summary>
internal sealed class AccountVocabulary : TutorialVocabulary
{
    /// <summary>The first login follows the registration within this time.</summary>
    private const int RegistrationSeconds = 4;

    /// <summary>
    /// A missing value and a false one differ: for a login other than SocialNet, IsConnectSN gives
    /// false but SocialNetConnected gives null. PlayerHaveLoseGame counts any game that wasn't won,
    /// so 3 wins in 5 games give true. For isSecondTimeLogin, exactly 4 seconds between the two
    /// times give false and 5 give true.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [TutorialType] = Of(account => account.tutorialType),
        [TutorialFightLine] = Of(account => account.tutorialFightLine),
        [PlayerLevel] = Of(account => account.AccountLevel),
        [PlayerIsFirstTimeChangeName] = Of(account => account.IsFirstTimeToChangeName),
        [PlayerTotalPlayTimes] = Of(account => account.TotalPlayCount),
        [PlayerArenaLv] = Of(account => account.ArenaLV),
        [PlayerHaveLoseGame] = Of(account => account.WinCount < account.TotalPlayCount),
        [PlayerHightestELO] = Of(account => account.HighestELO),
        [PlayerWinCount] = Of(account => account.WinCount),
        [Payment_Num] = Of(account => account.totalPaymentValue),
        [IsConnectSN] = Of(account => account.LoginMethod == LoginType.SocialNet),
        [SocialNetConnected] = Of(account => account.LoginMethod == LoginType.SocialNet ? true : null),
        [isSecondTimeLogin] = Of(account => (account.lastLoginTime - account.registerTime).TotalSeconds > RegistrationSeconds),
        [Is_Prelogin_Reward_Period] = Of(account => GameDefinitions.Instance.PRELOGIN_REWARD_GET_DATE >= account.registerTime),
        [Is_FourCards_Tutorial_Regist_Period] = _ => Player.IsInFourCardTutorialVersion,
        [Is_FourCards_Tutorial_Finish] = index => Account is not null && !Player.TryGetCurrentFourCardFreeBattleCustomFightID(out _),
        [CampaignFlag] = id => Player.campaignDBEntity?.ContainsKey(id) == true ? true : null,
        [CampaignSuccess] = id => Player.hasCompleteCampaign(id),
        [DisplayGuideTutorial] = id => Constraint(id)?.displayGuideTutorial,
        [DisplayTutorial] = id => Constraint(id)?.displayTutorial,
        [LevelConstraintMin] = id => Constraint(id)?.levelConstraintMin,
        [LevelConstraintMax] = id => Constraint(id)?.levelConstraintMax,
        [HighestELOConstraint] = id => Constraint(id)?.highestELOConstraint,
        [TotalGamePlayRequire] = id => Constraint(id)?.totalGamePlayRequire,
        [TotalGameWinRequire] = id => Constraint(id)?.totalGameWinRequire,
    };

    /// <summary>
    /// Ignores the condition's index and gives null while there is no account, so the read
    /// functions needn't check for one.
    /// </summary>
    private static Func<string, object?> Of(Func<PlayerDBEntity, object?> read) => _ => Account is { } account ? read(account) : null;

    private static SystemConstraintExcelEntity? Constraint(string id) => SystemConstraintExcelManager.Instance.GetDataByID(id);
}
