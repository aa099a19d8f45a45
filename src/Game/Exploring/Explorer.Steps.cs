using System.Numerics;
using Engine;

namespace ZarnGame;

// What the explorer does.
public sealed partial class Explorer
{
    private const double SecondsAfterAStep = 0.5;
    private const int StepsOfAShortBattle = 30;

    private static readonly string[] OddTexts =
        ["Ann", "", "   ", "<b>x</b><color=red>", "{0}{p1}", "'; DROP TABLE x;--", "../../a", "-1", "2147483648", "骰子大王", "🎲é", new('W', 300)];

    private readonly Dictionary<string, int> tries = [];
    private int stepsInBattle;

    private ClientBattleControllerBase? Battle =>
        player.Read(static () =>
            ClientBattleControllerBase.Instance is { dataModel: not null } battle && battle.GetSelfPlayerBase() is not null ? battle : null);

    private void TakeStep()
    {
        stepsInBattle = Battle is null ? 0 : stepsInBattle + 1;
        Action step = random.Next(200) switch
        {
            < 100 when IsLedByTutorial => FollowTutorial,
            < 10 when stepsInBattle > StepsOfAShortBattle => GiveUpBattle,
            // The largest button is usually a screen's main action, which leads deeper into the game.
            < 30 => () => Use(ExplorerTarget.FindAll(Host.World).Where(static target => target.IsButton).MaxBy(static target => target.Area)),
            < 136 => () => Use(LeastTried(static _ => true)),
            < 148 => PressEscape,
            < 156 => Drag,
            < 164 => () => Do("click somewhere", () => Host.Click(AnyPoint())),
            < 168 => ClickTwice,
            < 172 => () => WithTarget("right-click", Host.RightClick),
            < 176 => () => WithTarget("hold", at => Host.Hold(at)),
            < 180 => () => WithTarget("wheel on", at => Host.TurnWheel(at, random.Next(-8, 9))),
            < 186 => () => Do("wait", () => Host.Wait(random.Next(1, 8))),
            < 189 => () => MoveDate(TimeSpan.FromMinutes(random.Next(1, 600))),
            < 191 => () => MoveDate(TimeSpan.FromDays(random.Next(1, 10))),
            < 195 => DelayAnswers,
            < 198 => () => Do("cut the link", player.CutLink),
            >= 198 when measure is not null => PressEscape,
            198 => RestartClient,
            _ => () => Do("restart the server", game.Server.Restart),
        };
        step();
        Host.Wait(stepsInBattle > 0 ? 2 * SecondsAfterAStep : SecondsAfterAStep);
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
        var target = targets.MinBy(target => tries.GetValueOrDefault(target.Name) * random.NextDouble() + random.NextDouble());
        if (target is not null) tries[target.Name] = tries.GetValueOrDefault(target.Name) + 1;
        return target;
    }

    private void Use(ExplorerTarget? target)
    {
        if (target is null) return;
        Do($"click {target.Name}", () => Host.Click(target.At));
        if (!target.TakesText) return;
        string text = OddTexts[random.Next(OddTexts.Length)];
        Do($"type \"{text[..Math.Min(24, text.Length)]}\"", () => Host.Type(text));
        if (random.Next(2) == 0) Do("press Enter", () => Host.PressKey(Key.Enter));
    }

    private void WithTarget(string verb, Action<Vector2> act)
    {
        if (LeastTried(static _ => true) is { } target) Do($"{verb} {target.Name}", () => act(target.At));
    }

    private void ClickTwice() => WithTarget("double-click", at =>
    {
        Host.Click(at);
        Host.Click(at);
    });

    private void Drag()
    {
        if (LeastTried(static target => target.IsDraggable) is { } target) Do($"drag {target.Name}", () => Host.Drag(target.At, AnyPoint()));
    }

    private bool IsLedByTutorial => new Pupil(player).Spot is not null;

    private void FollowTutorial() => Do("click what the tutorial points at", () => new Pupil(player).TryClick());

    private void PressEscape() => Do("press Escape", Host.PressBack);

    private Vector2 AnyPoint() => new(random.Next(Host.World.Screen.Width), random.Next(Host.World.Screen.Height));

    private void MoveDate(TimeSpan offset) => Do($"let {offset} pass", () => game.MoveDate(offset));

    /// <summary>Goes on clicking while no answer arrives, for up to longer than the client's patience.</summary>
    private void DelayAnswers()
    {
        if (player.Read(static () => MPClientWrapperBase.Instance.GetMasterClient) is not { } client) return;
        Do("hold back the answers", () => client.IsServicePaused = true);
        for (int clicks = random.Next(1, 5); clicks > 0; clicks--)
        {
            Use(LeastTried(static _ => true));
            Host.Wait(random.NextDouble() * 3);
        }
        Do("let the answers through", () => client.IsServicePaused = false);
    }

    private void RestartClient()
    {
        Do("restart the client", player.Restart);
        player.Launch();
        player.WaitFor(() => player.IsOnline, "the player is logged in again");
        WatchRequests();
    }

    private void GiveUpBattle()
    {
        if (Battle is not { IsEnding: false } battle) return;
        int seat = player.Read(battle.GetSelfPlayerBase)!.playerIndex;
        Do("give up", () => player.Read(() => battle.playerInputs[seat].handler?.Concede(seat, EConcedeAction.WantToConcede, out _)));
    }
}
