/*
 * Carries a snapshot of a player's name, portrait, rating and last login, copied from the database
 * record by ResetTinyPlayerData. Later changes to the record don't show until the next reset.
 * Status and message mark aren't taken from that record and have setters of their own.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The little that lists show of another player.</summary>
[ProtoContract]
public class TinyPlayerData
{
    [ProtoMember(10)] public string playerName { get; set; } = "";
    [ProtoMember(20)] public int portraitID { get; set; }
    [ProtoMember(30)] public int ELO { get; set; }
    [ProtoMember(40)] public PeerCurrentStatus playerStatus { get; set; }
    /// <summary>A private message of theirs is unread.</summary>
    [ProtoMember(50)] public bool haveNewMessage { get; set; }
    [ProtoMember(60)] public DateTime lastLoginTime { get; set; }
    [ProtoMember(70)] public string playerKey { get; set; } = "";

    public TinyPlayerData() { }

    public TinyPlayerData(PlayerDBEntity player) => ResetTinyPlayerData(player);

    /// <summary>
    /// Leaves playerStatus and haveNewMessage alone, so a refresh keeps them; in a new object they
    /// are Unknown and false. The player must not be null.
    /// </summary>
    public void ResetTinyPlayerData(PlayerDBEntity player)
    {
        playerName = player.AccountName;
        portraitID = player.PortraitID;
        ELO = player.ELO;
        lastLoginTime = player.lastLoginTime;
        playerKey = player.PlayerKey;
    }

    public void SetStatus(PeerCurrentStatus status) => playerStatus = status;

    public void SetHaveNewMessage(bool hasNew) => haveNewMessage = hasNew;
}

/// <summary>
/// Protobuf transfers the number, so existing states must keep theirs. Unknown is 0 and therefore
/// what a new TinyPlayerData holds.
/// </summary>
public enum PeerCurrentStatus
{
    Unknown = 0,
    Online = 1,
    Offline = 2,
    InBattle = 3,
    InWaitingRoom = 4,
    InFriendFight = 5,
    IsMatchMaking = 6,
    Inspecting = 7,
    InBattleResult = 8,
    InSingleBattle = 9,
}
