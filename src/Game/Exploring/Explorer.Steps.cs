using System.Numerics;
using Engine;
using Relay;

namespace ZarnGame.Game;

// What the explorer does.
public sealed partial class Explorer
{
    private const double SecondsAfterAStep = 0.5;
    private const double StrongestTaste = 6;
    private const int PressesToAHurriedOne = 4;

    /// <summary>In seconds; most screens take less to close.</summary>
    private const double LongestHurry = 0.2;
    private const int QuietFrames = 10;
    private const int MostFramesWithoutQuiet = 300;

    private static readonly string[] OddTexts =
        ["Ann", "", "   ", "<b>x</b><color=red>", "{0}{p1}", "'; DROP TABLE x;--", "../../a", "-1", "2147483648", "骰子大王", "🎲é", new('W', 300)];

    /// <summary>For what only goes on with a sensible text.</summary>
    private static readonly string[] PlainTexts = [ExplorerNeighbour.Name, "Hello", "12"];

    private readonly Dictionary<string, int> tries = [];
    private readonly Dictionary<string, double> tastes = [];

    private void TakeStep()
    {
        stepsInBattle = Battle is null ? 0 : stepsInBattle + 1;
        Action step = random.Next(200) switch
        {
            < 60 when beginning.Path != "" && IsAtRestInLobby => GoToBeginningAgain,
            < 14 when beginning.HasCompany => GetInTouch,
            < 100 when IsLedByTutorial => FollowTutorial,
            < 40 when stepsInBattle > stepsOfABattle => EndBattle,
            < 90 when stepsInBattle > 0 => PlayOn,
            // People finish what they have begun, and a screen's main action leads deeper into the game.
            < 60 => () => Use(LeastTried(static target => target.IsMainAction) ?? LeastTried(static _ => true)),
            < 136 => () => Use(LeastTried(static _ => true)),
            < 148 => PressEscape,
            < 156 => Drag,
            < 168 => ClickSomewhere,
            < 172 => () => WithTarget("right-click", Host.RightClick),
            < 176 => () => WithTarget("hold", Hold),
            < 180 => () => WithTarget("wheel on", at => Host.TurnWheel(at, random.Next(-8, 9))),
            < 183 => () => Do("wait", () => Host.Wait(random.Next(1, 8))),
            < 187 => LoseAMessage,
            // Hours that are measured are real ones: each day that is skipped leaves boards and mail behind.
            < 191 when measure is not null => () => Do("wait", () => Host.Wait(random.Next(1, 8))),
            < 189 => () => MoveDate(TimeSpan.FromMinutes(random.Next(1, 600))),
            < 191 => () => MoveDate(TimeSpan.FromDays(random.Next(1, 10))),
            < 193 => GetInTouch,
            < 195 => DelayAnswers,
            < 198 => () => Do("cut the link", player.CutLink),
            >= 198 when measure is not null => PressEscape,
            198 => RestartClient,
            _ => () => Do("restart the server", game.Server.Restart),
        };
        step();
        Host.Wait(SecondsAfterAStep);
        if (stepsInBattle > 0) WaitForOwnTurn();
    }

    private void GetInTouch()
    {
        // At the login screen there is nobody to write to.
        if (player.IsOnline) Do("a neighbour gets in touch", () => neighbour.Approach(player.Key));
    }

    private void Do(string what, Action action)
    {
        Note(what);
        action();
    }

    private ExplorerTarget? LeastTried(Predicate<ExplorerTarget> fits)
    {
        var targets = ExplorerTarget.FindAll(Host.World).FindAll(fits);
        // The random share lets a much-used button through now and then, or nothing behind it would be seen again.
        var target = targets.OrderBy(target => (tries.GetValueOrDefault(target.Name) * random.NextDouble() + random.NextDouble()) / TasteFor(target.Name))
            .FirstOrDefault(static target => target.IsUncovered);
        if (target is not null) tries[target.Name] = tries.GetValueOrDefault(target.Name) + 1;
        return target;
    }

    /// <summary>Whatever the taste: the only way out may be a button that the run dislikes.</summary>
    private ExplorerTarget? AnyTarget() =>
        ExplorerTarget.FindAll(Host.World).OrderBy(_ => random.Next()).FirstOrDefault(static target => target.IsUncovered);

    /// <summary>
    /// Each run likes some buttons and dislikes others, by its seed. So the runs of a batch go different ways, into features in which an even
    /// choice would spend little time, and each can still be repeated alone.
    /// </summary>
    private double TasteFor(string target)
    {
        if (!tastes.TryGetValue(target, out double taste))
        {
            var mixed = target.Aggregate(seed, static (hash, letter) => unchecked((hash * 31) + letter));
            tastes[target] = taste = Math.Pow(StrongestTaste, 2 * new SeededRandom(mixed & int.MaxValue).NextDouble() - 1);
        }
        return taste;
    }

    private void Use(ExplorerTarget? target)
    {
        if (target is null) return;
        Press($"click {target.Name}", () => Host.Click(target.At));
        if (!target.TakesText) return;
        var texts = random.Next(2) == 0 ? OddTexts : PlainTexts;
        var text = texts[random.Next(texts.Length)];
        Do($"type \"{text[..Math.Min(24, text.Length)]}\"", () => Host.Type(text));
        if (random.Next(3) == 0) Do("press Enter", () => Host.PressKey(Key.Enter));
        else if (random.Next(2) == 0) Use(NearestButton(target.At));
    }

    /// <summary>Beside a text field, this is what sends the text.</summary>
    private ExplorerTarget? NearestButton(Vector2 place) => ExplorerTarget.FindAll(Host.World).Where(static target => target.IsButton)
        .OrderBy(target => Vector2.Distance(target.At, place)).FirstOrDefault(static target => target.IsUncovered);

    private void WithTarget(string verb, Action<Vector2> act)
    {
        if (LeastTried(static _ => true) is { } target) Do($"{verb} {target.Name}", () => act(target.At));
    }

    private void ClickSomewhere()
    {
        var at = AnyPoint();
        Press("click somewhere", () => Host.Click(at));
    }

    /// <summary>Some screens are there only as long as the button is down.</summary>
    private void Hold(Vector2 at)
    {
        Host.Press(at);
        Host.Wait(1);
        CheckGame(ScreenUnderPress);
        Host.Release();
    }

    private void Drag()
    {
        if (LeastTried(static target => target.IsDraggable) is { } target) Do($"drag {target.Name}", () => Host.Drag(target.At, AnyPoint()));
    }

    private bool IsLedByTutorial => new Pupil(player).Spot is not null;

    private void FollowTutorial() => Do("click what the tutorial points at", () => new Pupil(player).TryClick());

    private void PressEscape()
    {
        // After a battle, the game itself opens what comes next.
        var isInScreen = player.Read(static () =>
            BattleFlow.Instance.Place == PlayerPlace.Lobby && OverlapUIManager.HasInstance && OverlapUIManager.Instance.currentPanel is { } and not MainPanel);
        Press("press Escape", Host.PressBack);
        Host.Wait(SecondsAfterAStep);
        if (isInScreen && earlyPopup is { IsOpen: true } popup) throw new TestFault($"Escape has led into the lobby, below {popup.GetType().Name}");
    }

    /// <summary>
    /// Some players are in a hurry: they press twice, or Escape after a click, before the game has answered. Long frames would leave them no moment in
    /// which a screen is closing.
    /// </summary>
    private void Press(string what, Action press)
    {
        if (random.Next(PressesToAHurriedOne) > 0)
        {
            Do(what, press);
            return;
        }
        var next = random.Next(2) == 0 ? press : Host.PressBack;
        Do($"{what}, and at once {(next == press ? "again" : "Escape")}", () =>
        {
            var frameLength = Host.FrameLength;
            Host.FrameLength = HeadlessHost.FrameTime;
            press();
            Host.Wait(random.NextDouble() * LongestHurry);
            next();
            Host.FrameLength = frameLength;
        });
    }

    private Vector2 AnyPoint() => new(random.Next(Host.World.Screen.Width), random.Next(Host.World.Screen.Height));

    private void MoveDate(TimeSpan offset) => Do($"let {offset} pass", () =>
    {
        // Client and server would date an operation that is under way on different sides of the jump.
        WaitForAnswers();
        game.MoveDate(offset);
        // The end of a day brings many events, and long frames take them in slowly.
        WaitForAnswers();
    });

    /// <summary>
    /// Also waits for what a lost connection holds back, and for the several answers of a login. Not without end: the player may have been sent back
    /// to the login screen.
    /// </summary>
    private void WaitForAnswers()
    {
        for (int frame = 0, quiet = 0; quiet < QuietFrames && frame < MostFramesWithoutQuiet; frame++)
        {
            Host.Step();
            quiet = player.IsWaitingForAnswers ? 0 : quiet + 1;
        }
    }

    /// <summary>Goes on clicking while no answer arrives, for up to longer than the client's patience.</summary>
    private void DelayAnswers()
    {
        if (player.Read(static () => MPClientWrapperBase.Instance.GetMasterClient) is not { } client) return;
        Do("hold back the answers", () => client.IsServicePaused = true);
        for (var clicks = random.Next(1, 5); clicks > 0; clicks--)
        {
            Use(LeastTried(static _ => true));
            Host.Wait(random.NextDouble() * 3);
        }
        Do("let the answers through", () => client.IsServicePaused = false);
    }

    /// <summary>
    /// Goes on clicking until the link breaks at one of the next messages: a request that the server never gets, or an answer or event that tells
    /// what it has done. Every third time the program is closed right there.
    /// </summary>
    private void LoseAMessage()
    {
        var (kind, passing, isClosed, isLost) = ((PartKind)random.Next(3), random.Next(3), measure is null && random.Next(3) == 0, false);
        Do($"lose {kind} number {passing + 1}{(isClosed ? " and close the client there" : "")}", () => player.Links.CutWhen = (sent, _) =>
        {
            if (sent != kind || passing-- > 0) return false;
            player.Links.CutWhen = null;
            return isLost = true;
        });
        for (var clicks = random.Next(1, 6); clicks > 0 && !isLost; clicks--)
        {
            Use(LeastTried(static _ => true));
            for (var frame = 0; frame < QuietFrames && !isLost; frame++) Host.Step();
        }
        player.Links.CutWhen = null;
        if (isLost && isClosed) RestartClient();
    }

    private void RestartClient()
    {
        Do("restart the client", player.Restart);
        if (beginning.HasCompany)
        {
            var link = neighbour.MakeLink();
            Do($"open {link}", () => player.Read(static () => OskraDeeplinks.Instance).onDeeplink(link));
        }
        player.Launch();
        player.WaitFor(() => player.IsOnline, "the player is logged in again");
        WatchRequests();
    }
}
