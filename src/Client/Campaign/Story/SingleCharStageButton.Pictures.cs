/*
 * Fills the reward box and the picture of one stage button. Both methods read charStage, and
 * SetReward also reads IsCleared, so Init stores the stage and the player before it calls them.
 * SetReward keeps the reward's text in infoText, from which OnClick_Reward later shows its bubble.
 */
using Engine;

namespace ZarnGame.Client;

// The stage's picture and its reward.
public partial class SingleCharStageButton
{
    private const string heroTokenImage = "heroToken";
    private const string enemyHeroTokenImage = "enemyHeroToken";

    [Part] public Image heroToken = null!;
    [Part] public Image specialButtonImage = null!;
    [Part] public StoryRewardPrefab reward = null!;
    [Part] public SceneObject rewardBG = null!;
    [Part] public SceneObject goldenBG = null!;
    [Part] public SceneObject RewardRecieved = null!;
    [Part] public SceneObject Tutorial = null!;
    [Part] public SceneObject TutorialIsPass = null!;

    /// <summary>The series whose stages without a reward are marked as lessons.</summary>
    public int tutorialStageId;

    [NotCopied] private string infoText = "";

    public void SetReward()
    {
        // Only the first entry of the reward pool is shown. A missing campaign, pool or entry ends
        // in a null content, which hides the box.
        var first = MissionRewardExcelManager.Instance.GetDataByID(charStage.CampaignExcel?.rewardPoolId ?? "")?.contentList.FirstOrDefault();
        var content = RewardContentExcelManager.Instance.GetDataByID(first ?? "");
        rewardBG.Active = content is not null;
        infoText = content?.GetRewardInfoText() ?? "";
        goldenBG.Active = charStage.rewardBGType == EStoryRewardBGType.Golden;
        RewardRecieved.Active = IsCleared;
        Tutorial.Active = content is null && charStage.seriesID == tutorialStageId;
        TutorialIsPass.Active = IsCleared;
        reward.SetData(content);
    }

    public void LoadButtonImage()
    {
        // Three outcomes follow from this value: a positive id shows that hero's token, null (a
        // buttonImage with any other name) shows the special image of that name, and -1, from a
        // missing row, shows neither.
        var hero = charStage.buttonImage switch
        {
            heroTokenImage => PvESeriesDataExcelManager.Instance.GetDataByID(charStage.seriesID)?.charCardID ?? -1,
            enemyHeroTokenImage => charStage.CampaignExcel?.CustomFightExcel?.CustomFightPlayerExcel_Enemy?.CharId ?? -1,
            _ => (int?)null,
        };
        heroToken.Object.Active = hero > 0;
        specialButtonImage.Object.Active = hero is null;
        if (hero > 0) heroToken.Sprite = StaticDataGetter.LoadRoleToken(hero.Value, "");
        else if (hero is null) specialButtonImage.Sprite = StaticDataGetter.LoadStoryStageButtonImage(charStage.buttonImage);
    }

    public void OnClick_Reward()
    {
        if (infoText != "") rewardBG.Transform.Explain(infoText);
    }
}
