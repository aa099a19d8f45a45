/*
 * Keeps one row for each pair of player and replay, saying whether the player fought in it,
 * watched it or likes it. The row's key joins both keys with a slash, so every lookup must build
 * it the same way. Peek leaves a missing row missing, while Open creates it.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>What each player has had to do with each replay.</summary>
internal sealed class ReplayMarkTable : RecordTable<string, ReplayMarkTable.Mark>
{
    public ReplayMarkTable() : base("replay_marks")
    {
        // Null for those who only watched or liked, which keeps their marks out of FoughtBy.
        Index("fighter", static mark => mark.HasFought ? mark.PlayerKey : null);
        Index("replay", static mark => mark.ReplayKey);
    }

    public Mark? Peek(string playerKey, int replayKey) => Peek($"{playerKey}/{replayKey}");

    /// <summary>
    /// A new mark starts with all its flags false; the caller sets what has happened.
    /// </summary>
    public Mark Open(string playerKey, int replayKey) =>
        Find($"{playerKey}/{replayKey}") ?? Put($"{playerKey}/{replayKey}", new Mark { PlayerKey = playerKey, ReplayKey = replayKey });

    public void RemoveAll(int replayKey) => Keys($"WHERE replay = {replayKey}").ForEach(Remove);

    /// <summary>The keys of a player's own battles, newest first.</summary>
    public List<int> FoughtBy(string playerKey, int limit) =>
        PeekAll($"WHERE fighter = {playerKey} ORDER BY replay DESC LIMIT {limit}").ConvertAll(static mark => mark.ReplayKey);

    [ProtoContract]
    internal sealed class Mark
    {
        [ProtoMember(1)] public string PlayerKey { get; set; } = "";

        [ProtoMember(2)] public int ReplayKey { get; set; }

        [ProtoMember(3)] public bool HasFought { get; set; }

        [ProtoMember(4)] public bool HasWatched { get; set; }

        [ProtoMember(5)] public bool Likes { get; set; }
    }
}
