/*
 * Fills a popup with buttons that mostly send one test request each or open something. OnCreated
 * lists the built-in buttons, appends those of the lobby features and makes a view for each from
 * one pattern. A click hands the typed argument to the button's action, which the built-in ones
 * ignore. SkipTutorial is the only action that runs on over time, as a routine.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Moves an account through time and states without playing; the server must run with <c>--developers</c>. Features add buttons through
/// <see cref="LobbyFeature.TesterButtons"/>.
/// </summary>
public class TestFunctionPopup : UIPopupBase
{
    private static readonly IReadOnlyList<string> TutorialFlags =
    [
        "MentionFirstWin", "MentionGetHeroQuib", "MentionFreeBattle", "Economic_Chest", "Economic_Chest_Done", "MentionFriend", "MentionMail",
        "MentionAnnouncement", "MentionEco", "MentionShop", "MentionCrownChest", "MentionReplay", "MentionMainQuest", "MentionUnion",
        "MentionBackpack", "MentionChallenge", "MentionSinglebattle", "MentionLuxuryPackage",
    ];

    /// <summary>The tutorial compares these with "True", the others with "true".</summary>
    private static readonly IReadOnlyList<string> CapitalizedTutorialFlags = ["MentionCommand", "MentionHomeland", "TutorialFreeGacha"];

    [Part] private ButtonAnimationComponent pattern = null!;
    [Part] private InputField argument = null!;
    [Part] private Text pushToken = null!;

    public override void OnShow()
    {
        base.OnShow();
        // The pattern fails for null as well as for an empty token, so both show the placeholder.
        pushToken.Content = ZarnGameManager.Instance.beaconToken is { Length: > 0 } token ? token : "NULL_TOKEN";
    }

    public void OnClick_TestButton_OneDay() => new Test_DayPassRequestAndResponseHandler().Send();

    public void OnClick_TestButton_KHour(int hour) => new Test_HourPassRequestAndResponseHandler(hour).Send();

    public void OnClick_SetToStart(int type) => new Test_RevertToStartRequestAndResponseHandler(type).Send();

    public void OnClick_ShowComplicatePanel() => Screens.PopupDirectly<TestComplicatedFunctionPopup>();

    public void OnClick_TestAd()
    {
        var (ads, screens) = (AdKitIntegrator.Instance, Screens);
        // Asked first, so that the tester gets a message when there is no ad to show.
        if (ads.CanShowAd(AdPlacementType.Test)) ads.ShowRewardedVideo(AdPlacementType.Test);
        else screens.ShowLifeTimeMessage(Localizer.GetLocalization("UIAd", "NoFill"), 1.5f);
    }

    public void OnClik_SkipTutorial() => StartRoutine(SkipTutorial());

    public void OnClick_TestBattle(bool isWin)
    {
        var player = Player;
        // The player's data must be loaded by now.
        var (decks, last) = (player.GetDecksByType(EDeckType.Normal), player.playerDBEntity!.LastUsedDeckID);
        // Takes the last used deck if it is still among the normal ones, else the first of them,
        // else -1 when there are none.
        new Test_BattleRequestAndResonseHandler(decks.ContainsKey(last) ? last : decks.Keys.FirstOrDefault(-1), isWin).Send();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<TestFunctionPopup>();

    protected override void OnCreated()
    {
        // The order here is the order handed to Fill, with the features' buttons last. The numbers
        // carry meaning: OnClick_SetToStart gets 0 for "ClearCards" and 1 for "AllCards".
        List<TesterButton> buttons =
        [
            new("Win", _ => OnClick_TestBattle(isWin: true)), new("Lose", _ => OnClick_TestBattle(isWin: false)),
            new("OneHour", _ => OnClick_TestButton_KHour(1)), new("EightHours", _ => OnClick_TestButton_KHour(8)),
            new("OneDay", _ => OnClick_TestButton_OneDay()),
            new("ClearCards", _ => OnClick_SetToStart(0)), new("AllCards", _ => OnClick_SetToStart(1)),
            new("SkipTutorial", _ => OnClik_SkipTutorial()), new("Simulate", _ => OnClick_ShowComplicatePanel()),
            new("TestAd", _ => OnClick_TestAd()),
            .. LobbyFeatures.All.SelectMany(static feature => feature.TesterButtons),
        ];
        // The list of views is dropped afterwards, as the buttons are filled just once. The
        // argument is read inside the click handler, so it is what stands in the input at that
        // moment, not at creation.
        new List<ButtonAnimationComponent>().Fill(pattern, buttons, (view, button) =>
        {
            view.Object.Name = button.TextId;
            view.GetComponentInChildren<Text>(includeInactive: true)!.Content = Localizer.GetLocalization("UITestFunction", button.TextId);
            view.Click.Add(() => button.Run(argument.Value));
        });
    }

    private static IEnumerator SkipTutorial()
    {
        // Both lists are needed: a flag missing from them is not set by this button.
        foreach (var flag in TutorialFlags.Concat(CapitalizedTutorialFlags))
        {
            // "MentionShop" is sent with "true", "MentionCommand" with "True"; a flag in the wrong
            // list would get a value that its reader does not recognize.
            new SetPlayerFlagRequestAndResponseHandler(flag, CapitalizedTutorialFlags.Contains(flag) ? "True" : "true").Send();
            // Spreads the requests instead of sending them in one burst; the 21 flags take about
            // two seconds.
            yield return Wait.Seconds(0.1f);
        }
    }
}
