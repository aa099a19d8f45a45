using Engine;

namespace ZarnGame.Game;

// How the explorer gets to where it begins.
public sealed partial class Explorer
{
    private const double LongestWayIntoABattle = 60;
    private const double LongestReplay = 120;
    private const int MostTriesToEndABattle = 5;
    private const double SecondsBetweenWords = 1;
    private const double SecondsUntilAllIsShown = 8;

    private bool IsResultShown => player.Read(static () => OverlapUIManager.Instance.currentPopup is BattleResultPopup);

    private void GoToBeginningAgain()
    {
        // A week later, an event is open again, and the lobby has the rewards of the last one.
        if (beginning.Opening is not null && random.Next(2) == 0) MoveDate(beginning.NextOpening(game.Server.Now) - game.Server.Now);
        GoToBeginning(isFirstVisit: false);
    }

    /// <summary>Later visits leave out what isn't there any more, such as a sign-up; all leave out what has a "?" and isn't there.</summary>
    private void GoToBeginning(bool isFirstVisit)
    {
        foreach (var word in beginning.Path.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "back": Do("press Escape", Host.PressBack); break;
                case "restart": RestartClient(); break;
                case "elsewhere": Do("log in elsewhere", LogInElsewhere); break;
                case "fight": FinishABattle(EndBattle); break;
                case "win": FinishABattle(WinBattle); break;
                // On later visits the usual steps play and watch on.
                case "play": if (isFirstVisit) PlayABattle(); break;
                case "watch": if (isFirstVisit) WatchToTheEnd(); break;
                case "busy": Do("a neighbour fights", neighbour.Fight); break;
                case "join": Do("a neighbour joins the union", () => neighbour.Join(player.Key)); break;
                case "leave": Do("the neighbour says farewell to the union", neighbour.LeaveUnion); break;
                case "code": Enter(neighbour.InvitationCode); break;
                default: Take(word[0], word[1..], word, isFirstVisit); break;
            }
            Host.Wait(SecondsBetweenWords);
        }
    }

    /// <summary>
    /// "+5" lets five minutes pass, and "-5" does so while the program is closed. "=Hello" types, "!Icon" holds an object, and "@Some_words"
    /// clicks a text. Anything else is clicked by its name.
    /// </summary>
    private void Take(char sign, string rest, string word, bool isFirstVisit)
    {
        if (sign == '+') LetPass(minutes: int.Parse(rest));
        else if (sign == '-') BeAway(minutes: int.Parse(rest));
        else if (sign == '=') Enter(rest);
        else if (sign is not ('!' or '@')) ClickOn(word.TrimStart('?'), isOptional: !isFirstVisit || sign == '?');
        else if (!isFirstVisit) Note($"leave out {word}");
        else if (sign == '!') Do($"hold {rest}", () => Hold(HeadlessHost.MiddleOf(Host.Find(rest))));
        else Do($"click \"{rest}\"", () => Host.Click(Host.FindText(rest.Replace('_', ' ')).Object));
    }

    private void ClickOn(string name, bool isOptional)
    {
        if (isOptional && !Host.IsShown(name)) return;
        // The first row of a list may have been scrolled away, and a popup may have a button of the same name.
        var target = ExplorerTarget.FindAll(Host.World).Find(target =>
            $"/{target.Thing.Path}".EndsWith($"/{name}", StringComparison.Ordinal) && target.IsUncovered);
        Do($"click {name}", () => Host.Click(target?.At ?? HeadlessHost.MiddleOf(Host.Find(name))));
    }

    private void Enter(string text)
    {
        Do($"type \"{text}\"", () => Host.Type(text));
        Do("press Enter", () => Host.PressKey(Key.Enter));
    }

    /// <summary>Waits until the battle that has been asked for lets the player act, and ends it.</summary>
    private void FinishABattle(Action end)
    {
        WaitForBattle();
        // Nobody can give up before the opening is over.
        for (var tries = 0; tries < MostTriesToEndABattle && !IsResultShown; tries++)
        {
            end();
            Host.Wait(SecondsUntilAllIsShown);
        }
        Host.Wait(SecondsUntilAllIsShown);
    }

    private void WaitForBattle()
    {
        for (double waited = 0; waited < LongestWayIntoABattle && (Battle is null || IsTurnOfOthers); waited++) Host.Wait(1);
    }

    private void PlayABattle()
    {
        WaitForBattle();
        for (var played = 0; played < MostStepsInABattle && Battle is { IsEnding: false }; played++)
        {
            if (LeastTried(static target => target.IsMainAction) is { } action && random.Next(3) == 0) Use(action);
            else PlayOn();
            Host.Wait(SecondsAfterAStep);
            WaitForOwnTurn();
        }
    }

    /// <summary>A replay ends by itself.</summary>
    private void WatchToTheEnd()
    {
        for (double waited = 0; waited < LongestReplay && !player.Read(static () => OverlapUIManager.Instance.currentPopup is ReplayResultPopup); waited++)
            Host.Wait(1);
    }

    /// <summary>Closes the program and opens it again so much later.</summary>
    private void BeAway(int minutes)
    {
        Do($"close the program for {minutes} minutes", player.Quit);
        game.Server.Step();
        game.MoveDate(TimeSpan.FromMinutes(minutes));
        RestartClient();
        Host.Wait(SecondsUntilAllIsShown);
    }

    private void LogInElsewhere()
    {
        if (player.DeveloperLogin is not { } login) return;
        game.Server.Connect(new() { LoginMethod = login.adminLoginType, LoginToken = login.adminAccount, Pwd = login.adminPassword }).LogIn();
        Host.Wait(SecondsUntilAllIsShown);
    }

    /// <summary>What falls due then, such as the answers of others, takes its time to arrive.</summary>
    private void LetPass(int minutes)
    {
        MoveDate(TimeSpan.FromMinutes(minutes));
        Host.Wait(SecondsUntilAllIsShown);
    }
}
