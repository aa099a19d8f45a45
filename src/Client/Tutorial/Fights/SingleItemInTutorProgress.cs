/*
 * Shows one stop in the row of tutorial fights, in a small or a big form, and starts its battle.
 * Init fills in pictures and texts from a row of the mission chain and keeps the campaign's ID;
 * SetState then decides which form is visible. OnclickBattle sends the kept ID, so Init has to run
 * before a click can name a fight.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A stop on the <see cref="FirstTutorialProgress"/>: one fight, or the final reward.</summary>
[NeedsRect]
public class SingleItemInTutorProgress : Component
{
    public enum TutorMissionState
    {
        completed,
        prepareToFight,
        yetMet,
        FinalReward,
    }

    [Part] public Animator mAnimator = null!;
    [Part] public SceneObject smallObject = null!;
    [Part] public SceneObject bigObject = null!;
    [Part] public SceneObject checker = null!;
    [Part] public Text smallMissonCompleteText = null!;
    [Part] public Text bigMissionNameText = null!;
    [Part] public Image smallImage = null!;
    [Part] public Image bigImage = null!;

    [NotCopied] public string selectedCampaignID = "";
    [NotCopied] public TutorMissionState nowState;

    /// <param name="showImageFromIconOrReward">True for a fight, false for the final reward.</param>
    public void Init(CampaignMissionChainExcelEntity data, bool showImageFromIconOrReward)
    {
        // The ID is stored before the branch, so the reward stop keeps one too. The campaign
        // itself is read only for a fight.
        var campaign = CampaignExcelManager.Instance.GetDataByID(selectedCampaignID = data.campaignId)!;
        if (!showImageFromIconOrReward)
        {
            var chest = new ChestDBEntity { ChestTypeID = GameDefinitions.Instance.TUTORIAL_FINISH_CHEST_TYPE };
            smallImage.Sprite = bigImage.Sprite = StaticDataGetter.LoadSpriteInAtlas("Sprite/ChestSprite/", chest.mainExcel!.closeImageName);
            // The reward leaves here, so its two texts keep whatever they held before.
            return;
        }
        smallImage.Sprite = bigImage.Sprite = StaticDataGetter.LoadSpriteInAtlas(data.TitleIconFolder, data.TitleIcon);
        smallMissonCompleteText.Content = string.Format(Localizer.GetLocalization(FirstTutorialProgress.Category, "SingleMissionFinishText"), campaign.name);
        bigMissionNameText.Content = campaign.name_for_TrainCamp_Panel;
    }

    public void SetState(TutorMissionState toBeState)
    {
        nowState = toBeState;
        // Exactly one form is active: prepareToFight and FinalReward take the big one, completed
        // and yetMet the small one.
        bigObject.Active = nowState is TutorMissionState.prepareToFight or TutorMissionState.FinalReward;
        smallObject.Active = !bigObject.Active;
        checker.Active = smallMissonCompleteText.Object.Active = nowState == TutorMissionState.completed;
        // An animator that isn't active gets no trigger, so a state set meanwhile switches the
        // objects but starts no animation.
        if (mAnimator.IsActiveAndEnabled) mAnimator.SetTrigger(nowState == TutorMissionState.prepareToFight ? "Jumping" : "Idle");
    }

    public void OnclickBattle()
    {
        // Without a deck nothing is sent; Min below would throw on an empty table.
        if (Player.playerDeck is not { Count: > 0 } decks) return;
        // The lowest deck key is used: of the decks 3, 1 and 2 it sends 1.
        new StartMatchmakingRequestAndResponseHandler(decks.Keys.Min(), EGameMode.BattleCampaign, [selectedCampaignID]).Send();
    }
}
