/*
 * Supplies the limits, prices, waiting times and display values for missions, login rewards,
 * leaderboards, unions, friends, invitations and mail. Nothing is computed here beyond building
 * the list, dates and time spans along with the GameDefinitions object. Units need care, because
 * TimeSpan values carry their own, some floats are hours and others are seconds. Prices differ
 * too: a field with DIAMOND in its name is a diamond amount, while the fee for creating a union
 * has its currency in a separate field.
 */
namespace ZarnGame;

// Missions, leaderboards, union, friends and mail. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    /// <summary>
    /// Ten chains in rising order, the first without a number in its name. A new chain has to be
    /// added here to be part of the list, and the order is what a loop over it will follow.
    /// </summary>
    public readonly List<EMissionChainType> SHOP_ELO_REWARD_CHAIN_LIST =
    [
        EMissionChainType.HighestEloReward, EMissionChainType.HighestEloReward2, EMissionChainType.HighestEloReward3,
        EMissionChainType.HighestEloReward4, EMissionChainType.HighestEloReward5, EMissionChainType.HighestEloReward6,
        EMissionChainType.HighestEloReward7, EMissionChainType.HighestEloReward8, EMissionChainType.HighestEloReward9,
        EMissionChainType.HighestEloReward10,
    ];
    public readonly TimeSpan DAILY_REWARD_OBTAIN_TIME = TimeSpan.FromHours(4);
    /// <summary>
    /// At one reward per DAILY_REWARD_OBTAIN_TIME, three rewards take 3 x 4 = 12 hours.
    /// </summary>
    public readonly int MAX_DAILY_REWARD = 3;
    public readonly int RENEW_MISSION_DIAMOND_COST = 20;
    /// <summary>
    /// Starts at 0, which as a waiting time means no wait.
    /// </summary>
    public readonly float FREE_MISSION_REFRESH_TIME;
    public readonly string LOGINMOON_ACTIVITYSUB_NAME = "2021Ann";
    public readonly DateTime CAN_RECEIVE_LOGIN_REWARD_REGISTER_AFTER = new(2020, 6, 17);
    /// <summary>
    /// Midnight at the start of that day, so registrations later on the day fall after it.
    /// </summary>
    public readonly DateTime CAN_RECEIVE_LOGIN_REWARD_REGISTER_END_TIME = new(2020, 7, 8);
    public readonly int DIAMOND_REQUIRED_TO_REGET_LAST_REWARD = 100;
    public readonly float CampaignAnimPopupWaitTime = 3;
    public readonly float CampaignFinishCloseWaitTime = 0.5f;
    public readonly int MAX_SHOW_MEDAL_INPLAYERINFO = 10;
    public readonly int LEADERBOARD_NOT_IN_DATA_RANK = -1;
    /// <summary>
    /// Differs from the -1 above so that the two cases can be told apart. Both are negative and
    /// cannot be mistaken for a real position, but test for them before showing a rank or
    /// calculating with it.
    /// </summary>
    public readonly int LEADERBOARD_OUT_OF_RANGE_RANK = -2;

    // Rows per page
    public readonly int LEADERBOARD_COLUMN_COUNT = 20;

    public readonly string MULTI_FAKE_LEADERBOARD_FOR_UI = "MultiFakeForUI";
    public readonly int MAX_UNION_MEMBER = 50;
    public readonly int MAX_UNION_CHAT_LETTERS = 90;
    public readonly int MAX_UNION_INTRDUCTION_LETTERS = 50;
    public readonly int MAX_UNION_REQUEST_MESSAGE_LETTERS = 50;
    public readonly int CREATE_UNION_FEE_QUANTITY = 100;
    /// <summary>
    /// Belongs with the quantity above: the fee is 100 of this type. Changing the type alone
    /// reprices the union, and renaming one is paid in diamonds instead.
    /// </summary>
    public readonly FinalRewardType CREATE_UNION_FEE_TYPE = FinalRewardType.Money;
    public readonly int UNION_EDIT_NAME_COST_DIAMOND = 300;

    // Hours
    public readonly float UNION_ASKTIME_SPAN_IN_HOUR = 8;
    /// <summary>
    /// Convert with TimeSpan.FromHours or multiply by 3600: 24 becomes 86400 seconds, and the 8
    /// above becomes 28800.
    /// </summary>
    public readonly float UNION_SHARED_GIFT_EXPIRETIME_SPAN_IN_HOUR = 24;

    // Or "AccountLv"; anything else: level 1
    public readonly string DONATION_DEPEND_ON = "ArenaLv";

    public readonly int UNION_ACTIVITY_ENTER_STAGE_TIME = 2;
    public readonly int UNION_ACTIVITY_RESET_TIME_PER_DAY = 3;
    public readonly int UNION_ACTIVITY_RESET_REQUIRE_DIAMOND = 5;
    public readonly bool UNION_ACTIVITY_ABLE_TO_BUY_ENTRY = true;
    public readonly bool UNION_ACTIVITY_OPEN_REPLAY_FUNCTION = true;
    public readonly bool UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY = true;
    public readonly int UNION_ACTIVITY_BOSS_FIGHT_MAX_CARD_LV = 9;
    public readonly int BATTLES_BEFORE_GIFTS = 5;
    public readonly int GIFTS_RECEIVED_PER_DAY = 5;
    public readonly float FRIEND_MESSAGE_SHOW_TIME = 60;
    public readonly float FRIEND_FIGHT_INVITE_INTERVAL_TIME = 5;
    public readonly int RECOMMEND_FRIEND_SHOW_NUM = 20;
    /// <summary>
    /// Five times RECOMMEND_FRIEND_SHOW_NUM, which leaves a pool of 100 from which 20 can be shown.
    /// It should not drop below that number, or the list cannot be filled.
    /// </summary>
    public readonly int RECOMMEND_FRIEND_FETCH_NUM = 100;
    public readonly bool FAIR_FRIEND_BATTLE_NEED_AD = true;
    public readonly int MAX_ENTER_INVITATION_CODE_ARENA_LV = 3;
    public readonly int INVITATION_REWARD_MAX = 5;
    public readonly string DEFAULT_INVITATION_REWARD = "EnterInvitationCodeRewardSuccess";
    public readonly string INVITAION_REWARD_CHESTTYPE = "silver";
    public readonly int MAX_MAIL_CAPACITY = 20;
    public readonly int MAX_EMOJI_COUNT = 8;
    public readonly string MAIL_SENDER_NORMAL_COLOR = "#FFFFFF";
    /// <summary>
    /// Yellow in #RRGGBB form, against white for normal senders.
    /// </summary>
    public readonly string MAIL_SENDER_ADMIN_COLOR = "#FFFF00";
}
