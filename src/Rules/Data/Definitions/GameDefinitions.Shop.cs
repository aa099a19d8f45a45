namespace ZarnGame;

// Shop, chests, ads, payments and gacha. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    public readonly int SHOP_SHOW_FIRST_GIFT = 15;
    public readonly int SHOP_CAN_UPDATE_BY_AD_COUNT = 1;

    // Its packages never show the red hint
    public readonly string SHOP_FAKE_MAIN_REGULAR_CHEST = "RegularChest01";

    public readonly bool ALWAYS_CLICKABLE_WHEN_DIAMOND_NOT_ENOUGH = true;
    public readonly int MAX_CHEST = 4;

    // Minutes that one diamond buys
    public readonly int ONE_DIAMOND_FOR_MINUTE = 6;

    public readonly TimeSpan CHEST_REDUCE_TIME_BY_AD = TimeSpan.FromMinutes(30);
    public readonly TimeSpan CHEST_REDUCE_LIMIT_TOTALTIME = TimeSpan.FromHours(2);
    public readonly string CROWN_CHEST_TYPE_NAME = "crown";
    public readonly string TUTORIAL_FINISH_CHEST_TYPE = "first";
    public readonly bool SHOW_OPEN_CHEST_FINGER = true;
    public readonly int CLOSE_OPEN_CHEST_FINGER_HIGHEST_ELO = 200;
    public readonly float SHOW_HAND_TO_UNOPENCHEST_WAIT_TIME = 10;

    // Whether chest summaries offer an ad
    public readonly IAAInChestType IAAGAmeType = IAAInChestType.Limited;

    public readonly int LEGENDARY_FORTUNE_CARD_NUM = 10;
    public readonly AdPlatformType AD_PLATFORM_TYPE = AdPlatformType.AdKit;

    // Ads are off while the first is on; on only while the second is on
    public readonly bool ADKIT_USING_OLD_MODE;
    public readonly bool ADKIT_DEFAULT_RETURN;

    // Ad tokens
    public readonly string TARGET_PLAY_GAME_TOKEN_NAME = "fiveTimes";
    public readonly string TARGET_DAILY_FREE_CHEST_TOKEN_NAME = "sixHour";

    // Party gacha ticket
    public readonly string MULTI_PVP_REWARD_ITEM = "MultiPVPTicket";

    public readonly bool IS_SUBSCRIPTION_OPEN;

    // Payment id of the plan
    public readonly string SUBSCRIPTION_FIRST = "subscription_first";

    public readonly DateTime DIAMOND_CASHPAID_STARTDATE = new(2020, 12, 29);
    public readonly int LOGIN_PROMOTE_POPUP_GAP_1 = 3000;
    public readonly int LOGIN_PROMOTE_POPUP_GAP_2 = 6000;
    public readonly string only_for_you_flag_key = "only_for_you_flag";
    public readonly int only_for_you_base_duration_sec = 86400;
    public readonly int only_for_you_additional_duration_sec = 86400;
    public readonly float LOTTERY_CHAT_COOLDOWN = 10;
    public readonly int LOTTERY_CHAT_MAXCOLUMN = 50;
    public readonly int LOTTERY_HINT_BEFORE_SECONE = 600;

    // Picture paths with their placeholders
    public readonly string PAYRANK_LEADERBOARD_TITLE = "{stream}/Sprites/PayRankRelated/AccumulateRankTitleText_{lang}";

    public readonly string PAYRANK_PROMOTE_DIALOG = "{stream}/Sprites/PayRankRelated/AccumulatePayPr1_{lang}";
    public readonly string PAYRANK_PROMOTE_TITLE = "{stream}/Sprites/PayRankRelated/TitleText_{lang}";
    public readonly string PAYRANK_PROMOTE_CONTENT = "{stream}/Sprites/PayRankRelated/AccumulatePayReward_{lang}";
    public readonly string REWARD_STREAMASSET_PATH = "{stream}/Sprites/RewardRelated/";

    /// <summary>A reward-map move whose request carries this token passes the check at once. Nothing passes while it is empty.</summary>
    public readonly string TESTER_AD_TOKEN = "";
}
