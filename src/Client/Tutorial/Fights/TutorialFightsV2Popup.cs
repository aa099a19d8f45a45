using Engine;

namespace ZarnGame.Client;

/// <summary>The tutorial's fights and the heroes that they earn. The player may close it and come back.</summary>
public class TutorialFightsV2Popup : TutorialFightsPopupBase
{
    /// <summary>Set until the logout, so that the tree offers the fights only once.</summary>
    private const string OfferedFlag = "FightsOffered";

    [Part] public GeneralCharCard charCard1 = null!;
    [Part] public GeneralCharCard charCard2 = null!;
    [Part] public StoryFigure charPicture1 = null!;
    [Part] public StoryFigure charPicture2 = null!;
    [Part] public SceneObject secondHero = null!;

    /// <summary>Whether the account has these fights and hasn't taken their reward.</summary>
    public static bool IsDue => Player is { playerDBEntity.tutorialType: GameDefinitions.NewestTutorial, IsInFourCardTutorialVersion: false }
        && !Player.HasFlag(Tutorial_MixTutorial_GetReward_CheatGOP.FLAG_NAME);

    /// <summary>Whether some of the fights are won and others are left.</summary>
    public static bool IsUnfinished => IsDue && !IsClearAllTutorial && Player.hasCompleteCampaign("MixTutorial_half_1");

    public static bool IsClearAllTutorial => IsDue && Player.hasCompleteCampaign("MixTutorial_4");

    /// <summary>A click beside it would end the lessons.</summary>
    public override bool AutoHideByBlackBackground => false;

    private static ClientLocalData LocalData => ClientDataController.Instance.clientLocalData;

    /// <param name="justWon">A fight that the hero walks past, also if its record is stored already.</param>
    public static void UpdateTutorialMode(string? justWon = null)
    {
        Screens.GetPopup<TutorialFightsV2Popup>().tutorialProgress.justWon = justWon;
        Screens.PopupDirectly<TutorialFightsV2Popup>();
    }

    public override void OnShow()
    {
        base.OnShow();
        LocalData.tempFlagTable[OfferedFlag] = "true";
        var settings = GameDefinitions.Instance;
        ShowHero(charCard1, charPicture1, settings.TUTORIAL_REWARD_CHAR1_ID);
        charCard2.Object.Active = secondHero.Active = settings.SHOW_SECOND_REWARD_CHAR;
        if (settings.SHOW_SECOND_REWARD_CHAR) ShowHero(charCard2, charPicture2, settings.TUTORIAL_REWARD_CHAR2_ID);
    }

    public override void OnShowAnimationOverGai()
    {
        tutorialProgress.Init();
        ApplySavedCampaign();
        if (tutorialProgress.justWon is not null) tutorialProgress.RefreshProgressBar();
        base.OnShowAnimationOverGai();
    }

    /// <summary>Whoever closes the popup while it comes in has won the fight all the same.</summary>
    public override void OnHide()
    {
        StoreSavedCampaign();
        base.OnHide();
    }

    /// <summary>Adds the fight that has just ended to the player's records, and walks on if it was won.</summary>
    public void ApplySavedCampaign()
    {
        if (StoreSavedCampaign() is { isSuccess: true }) tutorialProgress.RefreshProgressBar();
    }

    private static PlayerCampaignDBEntity? StoreSavedCampaign()
    {
        if (LocalData.finishTutorialStage is not { } stage || Player.playerDBEntity is null) return null;
        (Player.campaignDBEntity ??= [])[stage.mission_id] = stage;
        LocalData.finishTutorialStage = null;
        return stage;
    }

    public override void StartShake()
    {
        OnClick_ClosePopup();
        Screens.ClosePopupDirectly<ChallengePopup>();
        new TutorialCheatRequestAndResponseHandler(Tutorial_MixTutorial_GetReward_CheatGOP.FLAG_NAME, skipFlag: true).Send();
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<TutorialFightsV2Popup>();

    private static void ShowHero(GeneralCharCard card, StoryFigure picture, int heroId)
    {
        picture.Show(CharacterModelExcelManager.Instance.GetDefaultModelExcel(heroId).wholeCharImageName, StoryButtonState.Open);
        card.InitBasicImage(heroId, showActiveCard: true);
        card.InitDecoration(heroId, cardLv: 1, showName: true, showLevel: false);
        card.OnPressButtonCallback = () => CardInfoPopups.Open(heroId);
    }
}
