using ProtoBuf;

namespace ZarnGame;

/// <summary>An entry of the union's chat.</summary>
[ProtoContract]
[ProtoInclude(1001, typeof(UnionSystemLogData))]
[ProtoInclude(1002, typeof(UnionPendingLogData))]
[ProtoInclude(1003, typeof(UnionChatLogData))]
public abstract class UnionLogData
{
    [ProtoMember(1)] public int LogKey { get; set; }
    [ProtoMember(2)] public int UnionKey { get; set; }
    [ProtoMember(3)] public DateTime LogTime { get; set; }
    [ProtoMember(4)] public string SenderKey { get; set; } = "";
    [ProtoMember(5)] public string SenderName { get; set; } = "";

    /// <summary>A person has written it. Computer players write with the tags of <see cref="LocalizeTagConverter"/>.</summary>
    [ProtoMember(6)] public bool IsTyped { get; set; }

    public abstract ChatLogType GetLogType();

    /// <summary>A text of this entry as the reader sees it.</summary>
    public string TextFor(string text) => IsTyped ? text : LocalizeTagConverter.ConvertToWrappingText(text);
}

public enum ChatLogType
{
    System = 0,
    Chat = 1,
    Pending = 2,
    CardRequest = 3,
    FriendlyBattle = 4,
    ShareReplay = 5,
    ShareDeck = 6,
    InviteUnion = 7,
    Emoji = 8,
    UnionEveyOneGift = 9,
}
