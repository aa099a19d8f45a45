using Engine;

namespace ZarnGame.Game;

// What must hold after every step. A logged error needs no check of its own: the host and the server throw.
public sealed partial class Explorer
{
    private const int MostTriesToReachLobby = 200;
    private const double SecondsForGainsToLand = 12;

    /// <summary>A screen that explorers know already is checked after every so many steps.</summary>
    private const int StepsBetweenChecksOfKnownScreens = 4;

    /// <summary>What differs between the copies stays different, so it needn't be looked for after every message.</summary>
    private const int MessagesBetweenComparisons = 4;

    private static readonly ScreenCheck Screen = new()
    {
        // Players' names are in no language, and what the explorer typed is shown as it was typed.
        Kinds = ScreenFaultKind.All & ~ScreenFaultKind.Untranslated & ~ScreenFaultKind.Unpainted,
        IsTolerated = static fault => fault.Kind is ScreenFaultKind.Placeholder or ScreenFaultKind.RawTag or ScreenFaultKind.MissingGlyph
            && ShowsOddText(fault),
    };

    /// <summary>A pressed button shrinks its words for as long as it is held.</summary>
    private static readonly ScreenCheck ScreenUnderPress = Screen with { Kinds = Screen.Kinds & ~ScreenFaultKind.TextTooSmall };

    private static readonly ScreenCheck Filling = Screen with { Kinds = ScreenFaultKind.Unpainted };

    private static bool ShowsOddText(ScreenFault fault) => OddTexts.Any(text => text.Trim().Length > 2 && fault.Detail.Contains(text[..3]));

    private readonly HashSet<string> views = [];

    private int messagesSinceComparison;

    private bool IsAtRestInLobby => player.IsOnline && Battle is null && player.Read(static () =>
        OverlapUIManager.Instance is { currentPanel: MainPanel { IsShow: true } } ui && ui.currentPopup == null
        && MPClientWrapperBase.Instance is { IsWaiting: false, GetMasterClient.IsServicePaused: false });

    private void CheckGame() => CheckGame(Screen);

    private void CheckGame(ScreenCheck check)
    {
        List<UIBase> shown = [.. Host.World.AllObjects().Select(static thing => thing.GetComponent<UIBase>()).OfType<UIBase>()
            .Where(static element => element.IsShow)];
        shown.ForEach(coverage.Add);
        neighbour.Listen();
        // A text that is a little too small must not end the long runs that measure.
        if (measure is null) CheckScreen(check, shown);
        CheckLobby();
        if (messagesSinceComparison >= MessagesBetweenComparisons && IsAtRestInLobby) CompareCopies();
    }

    /// <summary>
    /// Whether the window is filled takes a picture to see, so one run looks for all. Everything else is checked without regard to other runs, because
    /// a check may let time pass, and a run must go the same way alone as in a batch.
    /// </summary>
    private void CheckScreen(ScreenCheck check, List<UIBase> shown)
    {
        if (views.Add(ViewOf(shown)) || notedSteps % StepsBetweenChecksOfKnownScreens == 0) CheckScreen(check);
        if (coverage.IsNewView(ViewOf(shown.Where(static element => element is UIPanelBase or UIPopupBase)))) CheckScreen(Filling);
    }

    private static string ViewOf(IEnumerable<UIBase> shown) => string.Join(' ', shown.Select(static screen => screen.GetType().Name).Distinct());

    /// <summary>Called after every frame: cut-ins and loading screens are gone when a step is over.</summary>
    private void NotePassingScreens()
    {
        if (player is not { IsRunning: true }) return;
        using var scope = Host.World.Enter();
        if (!OverlapUIManager.HasInstance) return;
        var ui = OverlapUIManager.Instance;
        NoteLobby(ui);
        foreach (var layer in (Transform[])[ui.panelParentTrans, ui.popupPanelTrans, ui.barPanelTrans, ui.cutInTrans])
        {
            foreach (var child in layer.Children)
                if (child.Object.GetComponent<UIBase>() is { IsShow: true } screen) coverage.Add(screen);
        }
    }

    /// <summary>Checked twice: in a battle, one banner may slide out just as the next slides in.</summary>
    private void CheckScreen(ScreenCheck check)
    {
        if (check.RunPatiently(Host).Count > 0 && check.RunPatiently(Host) is [_, ..] faults) throw new TestFault(string.Join('\n', faults));
    }

    /// <summary>
    /// The lobby books a battle's gains only as they fly in, so a difference gets some time to go away. If a chest comes up meanwhile, its gains are
    /// booked when it has been opened: the comparison is made later.
    /// </summary>
    private void CompareCopies()
    {
        messagesSinceComparison = 0;
        try
        {
            game.CompareCopies();
            return;
        }
        catch (TestFault)
        {
            Host.Wait(SecondsForGainsToLand);
        }
        try
        {
            if (IsAtRestInLobby) game.CompareCopies();
        }
        catch (TestFault) when (!IsAtRestInLobby)
        {
        }
        if (!IsAtRestInLobby) messagesSinceComparison = MessagesBetweenComparisons;
    }

    /// <summary>Goes back as a player would: by Escape and, where that leads in a circle, by whatever can be clicked.</summary>
    private void ReturnToLobby()
    {
        var seen = new HashSet<string>();
        for (var attempt = 0; !IsAtRestInLobby; attempt++)
        {
            if (attempt == MostTriesToReachLobby) throw new TestFault($"The lobby can't be reached from {TopScreen}");
            // A lesson allows no surrender between its steps.
            if (Battle is not null && IsLedByTutorial) FollowTutorial();
            GiveUpBattle();
            TakeName();
            PressEscape();
            Host.Wait(1);
            if (!seen.Add(TopScreen) && !IsAtRestInLobby && random.Next(2) == 0) Use(AnyTarget());
            Host.Wait(1);
        }
        CheckGame();
        while (leftInLobby != "")
        {
            Host.Wait(1);
            CheckLobby();
        }
        if (messagesSinceComparison > 0) CompareCopies();
        if (measure is not null) Measure(measure);
    }

    /// <summary>
    /// With all templates loaded, and no screen but the lobby. Otherwise the figures would tell which screens were opened last, or for the
    /// first time.
    /// </summary>
    private void Measure(Action<World> measure)
    {
        player.Do(static () =>
        {
            StaticDataGetter.Templates.Check();
            OverlapUIManager.Instance.previousPanelStack.Clear();
            OverlapUIManager.Instance.ClearAllUIWithNotImportant();
            FontLibrary.Current.Forget();
        });
        measure(Host.World);
    }

    /// <summary>From the name entry, Escape leads only out of the game.</summary>
    private void TakeName()
    {
        if (!player.Read(static () => OverlapUIManager.Instance.GetTopUIType() == typeof(NewPlayerEnterNameV2Panel))) return;
        Do("take a proposed name", () =>
        {
            Host.Click("Roll");
            Host.Click("confirmBtn");
        });
        Host.Wait(1);
    }
}
