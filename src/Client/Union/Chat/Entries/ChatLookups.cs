/*
 * Collects lookups of replays, unions and players and sends them in batches. Find queues a key
 * with its callback, and the first one queued starts a routine that sends everything waiting in
 * the next frame. Each callback gets the value or null, so callers must handle null. Answers
 * aren't kept here, except that replays go into the client's own table and keys found not to exist
 * are remembered.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Fetches what chat lines refer to. The lines of one frame share their requests, and what doesn't exist is asked for once.</summary>
internal sealed class ChatLookups
{
    private static readonly WorldLocal<ChatLookups?> OfWorld = new();

    private readonly Batch<int, SimpleBattleReplay> replays = new(static (keys, answer) =>
        new GetSimpleReplayListRequestAndResponseHandler(keys, response => answer(response, KeepReplays(response))).Send());

    private readonly Batch<int, UnionData> unions = new(static (keys, answer) =>
        ConnectionController.Instance.SendGetOtherUnionData(keys, isForceOpen: false, response => answer(response, response.OtherUnionData)));

    private readonly Batch<string, SmallPlayerData> players = new(static (keys, answer) =>
        new GetOtherPlayerSmallDataRequestAndResponseHandler(keys, response => answer(response, response.playerDatas)).Send());

    public static ChatLookups Instance => OfWorld.Value ??= new();

    private static Dictionary<int, SimpleBattleReplay> KnownReplays => ClientDataController.Instance.fromServerData.replayList;

    /// <summary>A replay that is known already is reported at once, and again when its counts have been renewed.</summary>
    public void FindReplay(int key, Action<SimpleBattleReplay?> onFound)
    {
        // For a known replay onFound runs twice, first before this method returns, so it must bear
        // being repeated.
        if (KnownReplays.TryGetValue(key, out var known)) onFound(known);
        replays.Find(key, onFound);
    }

    public void FindUnion(int key, Action<UnionData?> onFound) => unions.Find(key, onFound);

    public void FindPlayer(string key, Action<SmallPlayerData?> onFound) => players.Find(key, onFound);

    private static Dictionary<int, SimpleBattleReplay> KeepReplays(GetSimpleReplayListResponse response)
    {
        foreach (var (key, summary) in response.simpleReplayDic ?? [])
        {
            // A known replay keeps its object and only gets the new recordBase, so rows that hold
            // it see the change.
            if (!KnownReplays.TryAdd(key, summary)) KnownReplays[key].recordBase = summary.recordBase;
        }
        // The whole table, not just the answer: a replay known earlier is still found if the
        // response leaves it out.
        return KnownReplays;
    }

    private sealed class Batch<TKey, TValue>(Action<List<TKey>, Action<ResponseBase, Dictionary<TKey, TValue>?>> ask) where TKey : notnull where TValue : class
    {
        private const int KeysPerRequest = 50;

        private readonly List<(TKey Key, Action<TValue?> OnFound)> waiting = [];
        private readonly HashSet<TKey> missing = [];

        public void Find(TKey key, Action<TValue?> onFound)
        {
            // Answered before Find returns, without a request.
            if (missing.Contains(key))
            {
                onFound(null);
                return;
            }
            waiting.Add((key, onFound));
            // Later keys of the frame join the routine already started. Clearing the list there
            // lets the next key start a new one.
            if (waiting.Count == 1) Screens.StartRoutine(AskNextFrame());
        }

        private IEnumerator AskNextFrame()
        {
            yield return Wait.NextFrame;
            // ToLookup copies at once, so the list can be cleared. Five lines about one key become
            // one key with five callbacks; 120 different keys go out as 50, 50 and 20.
            var callbacks = waiting.ToLookup(static line => line.Key, static line => line.OnFound);
            waiting.Clear();
            foreach (var keys in callbacks.Select(static group => group.Key).Chunk(KeysPerRequest))
            {
                ask([.. keys], (response, found) =>
                {
                    foreach (var key in keys)
                    {
                        var value = found?.GetValueOrDefault(key);
                        // Only a successful answer without the value proves that the key doesn't
                        // exist. After a failure the callbacks get null too, but a later Find asks
                        // again.
                        if (value is null && response.ResultCode.IsGeneralSuccsess()) missing.Add(key);
                        foreach (var onFound in callbacks[key]) onFound(value);
                    }
                });
            }
        }
    }
}
