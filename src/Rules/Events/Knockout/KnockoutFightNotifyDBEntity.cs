/*
 * Holds a reminder for one side of a match, together with the time window in which it may be
 * shown. The constructor copies the chosen side out of the match and counts the window back from
 * the target time; isInTime then tests a moment against it.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Reminds a player of a match.</summary>
[ProtoContract]
public class KnockoutFightNotifyDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int fightKey { get; set; }
    [ProtoMember(25)] public int fightTier { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public DateTime allowFromTime { get; set; }
    [ProtoMember(50)] public DateTime allowToTime { get; set; }
    [ProtoMember(70)] public EShowNotifyType isShowSignUpNotify { get; set; }

    public KnockoutFightNotifyDBEntity() { }

    public KnockoutFightNotifyDBEntity(KnockoutFightDBEntity fight, bool isLeft, DateTime targetTime, KnockoutFightNotifyExcelEntity row)
    {
        fightKey = fight.key;
        fightTier = fight.tier;
        playerKey = isLeft ? fight.leftPlayerKey : fight.rightPlayerKey;
        // Has no ProtoMember, so it is known only on an object built here; a deserialized one
        // reads false.
        isAvalible = (isLeft ? fight.leftPlayerStatus : fight.rightPlayerStatus) == EKnockoutFightPlayerStatus.HasPlayer;
        // Offsets count backwards: for a target of 20:00, a startOffset of 10 minutes and an
        // endOffset of 1 minute allow 19:50 to 19:59.
        allowFromTime = targetTime - row.startOffset;
        allowToTime = targetTime - row.endOffset;
        isShowSignUpNotify = EShowNotifyType.AllowToShow;
    }

    /// <summary>There is somebody to remind.</summary>
    public bool isAvalible { get; }

    public bool isInTime(DateTime time) => allowFromTime <= time && time <= allowToTime;
}
