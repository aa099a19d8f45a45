/*
 * Keeps one bracket match as a protobuf-net record with two mirrored sides, each with its own
 * status, player key, win count and waiting time. CanBeHandleAsNormal and isPlayerInThisFight go
 * by a side's HasPlayer status, because an empty side still carries a key, and GetPlayerKeys
 * filters through the latter. GetWinnerKey looks only at the match status, which picks one of the
 * two keys.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One match of the knockout tournament.</summary>
[ProtoContract]
public class KnockoutFightDBEntity
{
    /// <summary>The player key of an empty place.</summary>
    public const string Nobody = "Admin00";

    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int seasonKey { get; set; }
    [ProtoMember(30)] public int tier { get; set; }
    [ProtoMember(40)] public int gameIndex { get; set; }
    [ProtoMember(42)] public EKnockoutGameStatus status { get; set; }
    [ProtoMember(50)] public EKnockoutFightPlayerStatus leftPlayerStatus { get; set; }
    [ProtoMember(52)] public string leftPlayerKey { get; set; } = "";
    [ProtoMember(54)] public int leftWinCount { get; set; }
    [ProtoMember(56)] public DateTime leftWaitingTime { get; set; }
    [ProtoMember(60)] public EKnockoutFightPlayerStatus rightPlayerStatus { get; set; }
    [ProtoMember(62)] public string rightPlayerKey { get; set; } = "";
    [ProtoMember(64)] public int rightWinCount { get; set; }
    [ProtoMember(70)] public int totalFightCount { get; set; }
    [ProtoMember(74)] public int currentFightCount { get; set; }
    [ProtoMember(76)] public DateTime rightWaitingTime { get; set; }
    [ProtoMember(1010)] public EKnockoutBattleStatus battleStatus { get; set; }

    /// <summary>
    /// protobuf-net creates the object here and then fills in the members it reads; until then
    /// status is 0, which is no named EKnockoutGameStatus.
    /// </summary>
    public KnockoutFightDBEntity() { }

    /// <summary>A match that nobody has reached yet.</summary>
    public KnockoutFightDBEntity(int seasonKey, int tier, int gameIndex)
    {
        this.seasonKey = seasonKey;
        this.tier = tier;
        this.gameIndex = gameIndex;
        status = EKnockoutGameStatus.CannotPerform;
        // Both side statuses stay at NotDetermined, their zero value, so these keys do not count
        // as players until a side is set to HasPlayer.
        leftPlayerKey = rightPlayerKey = Nobody;
    }

    /// <summary>Both players are there, and the match may be fought.</summary>
    public bool CanBeHandleAsNormal =>
        status == EKnockoutGameStatus.CanBePerform
        && leftPlayerStatus == EKnockoutFightPlayerStatus.HasPlayer
        && rightPlayerStatus == EKnockoutFightPlayerStatus.HasPlayer;

    /// <summary>The keys of the sides that hold a player, left first.</summary>
    public List<string> GetPlayerKeys() => [.. new[] { leftPlayerKey, rightPlayerKey }.Where(isPlayerInThisFight)];

    /// <summary><c>null</c> while the match is open, and if nobody has won it.</summary>
    public string? GetWinnerKey() => status switch
    {
        EKnockoutGameStatus.LeftWin => leftPlayerKey,
        EKnockoutGameStatus.RightWin => rightPlayerKey,
        _ => null,
    };

    /// <summary>
    /// The key alone is not enough: with "A" on a left side that is HasPlayer and Nobody on a right
    /// side that is EmptyPlayer, "A" gives true and Nobody gives false.
    /// </summary>
    public bool isPlayerInThisFight(string playerKey) =>
        leftPlayerStatus == EKnockoutFightPlayerStatus.HasPlayer && leftPlayerKey == playerKey
        || rightPlayerStatus == EKnockoutFightPlayerStatus.HasPlayer && rightPlayerKey == playerKey;

    /// <summary>How a request for a battle names the match.</summary>
    public List<string> GetSearchParams() => [$"{seasonKey}", $"{tier}", $"{gameIndex}"];

    /// <summary>
    /// Joins the same three numbers as GetSearchParams, so season 3, tier 2, game 5 gives "3-2-5".
    /// </summary>
    public string GetCombinedId() => $"{seasonKey}-{tier}-{gameIndex}";

    public override string ToString() =>
        $"KnockoutFight = s={seasonKey}, tier={tier}, gameIndex={gameIndex}, status={status}, fight={currentFightCount}/{totalFightCount}";
}

/// <summary>
/// Negative values stand for a match without a result, positive ones for an ended match; only
/// LeftWin and RightWin make GetWinnerKey return a key.
/// </summary>
public enum EKnockoutGameStatus
{
    CannotPerform = -2,
    CanBePerform = -1,
    LeftWin = 1,
    RightWin = 2,
    Tie = 3,
    NoPlayerFight = 4,
}

public enum EKnockoutFightPlayerStatus
{
    NotDetermined = 0,
    EmptyPlayer = 1,
    HasPlayer = 2,
}

public enum EKnockoutBattleStatus
{
    None = 0,
    IsFighting = 1,
    HasEnd = 2,
}
