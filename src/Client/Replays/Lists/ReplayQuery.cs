using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A replay list's current query. It is sent after a delay, so that quick clicks make one request; answers to older ones are dropped.</summary>
/// <param name="onAnswer">Gets the entries, none if the server has refused, and whether a battle that the player has left goes on.</param>
public sealed class ReplayQuery(Component owner, Action<List<SimpleBattleReplay>, bool> onAnswer)
{
    public const float START_LOADING_TIME = 0.3f;
    public const float NORMAL_LOADING_TIME = 0.6f;

    private Routine? delay;

    public GetListReplaySetting setting { get; private set; } = new();

    /// <summary>The arena level so many steps away; the ladder wraps around.</summary>
    public static int StepArenaLevel(int level, int offset)
    {
        var arenas = ArenaExcelManager.Instance;
        var (lowest, highest) = (Math.Max(1, arenas.GetMinLv(EArenaType.Standard)), arenas.GetMaxLv(EArenaType.Standard));
        return level + offset > highest ? lowest : level + offset < lowest ? highest : level + offset;
    }

    public void PrepareToSendRequest(GetListReplaySetting query, float seconds)
    {
        setting = query;
        delay?.Stop();
        delay = owner.StartRoutine(SendLater(query, seconds));
    }

    private IEnumerator SendLater(GetListReplaySetting query, float seconds)
    {
        yield return Wait.Seconds(seconds);
        new GetListReplayRequestAndResponseHandler(query, response =>
        {
            if (owner == null || setting != query) return;
            if (!response.Result.IsGeneralSuccsess()) Screens.ShowErrorMessage(response.Result);
            onAnswer(GetListReplayRequestAndResponseHandler.EntriesWithCards(response), response.leftBattleGoesOn);
        }).Send();
    }
}
