using System.Globalization;

namespace ZarnGame;

// A tutorial type is a version of the tutorial that the account began with; the marks tell how far it has come.
public partial class PlayerData
{
    public const string FirstBattle = "FirstBattle";
    /// <summary>An account with this flag gets no tips on its first visits.</summary>
    public const string SkipFirstVisits = "SkipFirstVisits";
    public const string SecondBattle = "SecondBattle";
    public const string ThirdBattle = "ThirdBattle";
    private const string VersionBeforeNumbers = "1200402_OR_BEFORE";
    private const int WinsBeforeStory = 3;

    private static GameDefinitions Definitions => GameDefinitions.Instance;

    private int TutorialType => playerDBEntity?.tutorialType ?? 0;

    public bool hasCompleteCampaign(string campaignId) => campaignDBEntity?.GetValueOrDefault(campaignId) is { isSuccess: true };

    /// <summary>Sets a campaign's flag without a battle or a reward.</summary>
    public void SetCampaignCleared(string campaignId, bool isCleared)
    {
        (campaignDBEntity ??= []).TryAdd(campaignId, new() { mission_id = campaignId });
        campaignDBEntity[campaignId].isSuccess = isCleared;
    }

    public bool CheckHasFinishFirstBattle() => playerFlag?.GetValueOrDefault("FinishBattle_Skip") is { flagValue: "true" };

    public bool CheckEcoTutorialFinish() => TutorialType is not (4 or 5) || HasFlag("FinishGetChest");

    public bool HasPassOldTutorial => Definitions.Get_OLD_FIRST_CAMPAIGN_BATTLE_ID_LIST(this).Exists(hasCompleteCampaign);

    /// <summary>The tutorial still leads the player.</summary>
    public bool IS_GUILD_MODE => TutorialType switch
    {
        6 => !HasPassedFirstCampaign() && !HasFlag(Definitions.SKIP_BATTLE_TUTORIAL_FLAG),
        3 => !(HasFlag(FirstBattle) && HasFlag(ThirdBattle)) || !HasFlag("Unlock_Arena"),
        2 => !(HasFlag(FirstBattle) && HasFlag(SecondBattle)) || !HasFlag(ThirdBattle),
        _ => !HasFlag(FirstBattle),
    };

    /// <summary>A battle of the tutorial comes next.</summary>
    public bool GO_TO_TUTORIAL_BATTLE => TutorialType switch
    {
        6 => false,
        3 => !(HasFlag(FirstBattle) && HasFlag(ThirdBattle)),
        2 => !(HasFlag(FirstBattle) && HasFlag(SecondBattle) && HasFlag(ThirdBattle)),
        _ => !HasFlag(FirstBattle),
    };

    public bool IsInFourCardTutorialVersion
    {
        get
        {
            if (playerDBEntity is not { tutorialType: 6 } account || account.startGameVersion == VersionBeforeNumbers) return false;
            return int.TryParse(account.startGameVersion, CultureInfo.InvariantCulture, out int version)
                && version >= Definitions.FOUR_CARD_START_VERSION
                && account.registerTime >= Definitions.FOURCARDS_VERSION_START_REGIST_DATE
                && account.registerTime < Definitions.FOURCARDS_VERSION_END_REGIST_DATE;
        }
    }

    /// <summary>The next battle that the player fights with four cards, while there is one.</summary>
    public bool TryGetCurrentFourCardFreeBattleCustomFightID(out string customFightID)
    {
        customFightID = "";
        if (!IsInFourCardTutorialVersion) return false;
        var next = CampaignMissionChainExcelManager.Instance.GetList()
            .Find(row => row.seriesID == Definitions.FOURCARDS_VERSION_MISSION_CHAIN_SERIESID && !hasCompleteCampaign(row.campaignId));
        customFightID = next?.campaignId ?? "";
        return next != null;
    }

    /// <summary>The main story's battle, offered once if the tables have it; it isn't repeated after a loss.</summary>
    public bool TryGetMainStoryBattle(out string campaignID)
    {
        var id = Definitions.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID;
        var isDue = playerDBEntity?.WinCount >= WinsBeforeStory && campaignDBEntity?.ContainsKey(id) != true
            && CampaignExcelManager.Instance.GetDataByID(id) != null;
        campaignID = isDue ? id : "";
        return isDue;
    }

    private bool HasPassedFirstCampaign() =>
        hasCompleteCampaign(Definitions.Get_FIRST_CAMPAIGN_BATTLE_ID(this))
        || playerDBEntity?.tutorialFightLine == Definitions.TUTORIAL_LINE_VER_1_0_Old && HasPassOldTutorial;
}
