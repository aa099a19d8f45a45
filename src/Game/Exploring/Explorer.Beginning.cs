using Engine;

namespace ZarnGame;

// How the explorer gets to where it begins.
public sealed partial class Explorer
{
    private const double LongestWayIntoABattle = 60;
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
        foreach (string word in beginning.Path.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "back") PressEscape();
            else if (word == "restart") RestartClient();
            else if (word == "fight") FinishABattle();
            else if (word == "join") Do("a neighbour joins the union", () => neighbour.Join(player.Key));
            else if (word.StartsWith('+')) LetPass(minutes: int.Parse(word));
            else if (word.StartsWith('=')) Enter(word[1..]);
            else ClickOn(word.TrimStart('?'), isOptional: !isFirstVisit || word.StartsWith('?'));
            Host.Wait(SecondsBetweenWords);
        }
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
    private void FinishABattle()
    {
        for (double waited = 0; waited < LongestWayIntoABattle && (Battle is null || IsTurnOfOthers); waited++) Host.Wait(1);
        // Nobody can give up before the opening is over.
        for (int tries = 0; tries < MostTriesToEndABattle && !IsResultShown; tries++)
        {
            EndBattle();
            Host.Wait(SecondsUntilAllIsShown);
        }
    }

    /// <summary>What falls due then, such as the answers of others, takes its time to arrive.</summary>
    private void LetPass(int minutes)
    {
        MoveDate(TimeSpan.FromMinutes(minutes));
        Host.Wait(SecondsUntilAllIsShown);
    }
}
