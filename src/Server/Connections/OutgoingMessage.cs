namespace ZarnGame.Server;

/// <summary>An encoded answer or event that waits for the commit.</summary>
/// <param name="ThenClose">Set instead of a text to end the link behind the messages before it.</param>
internal readonly record struct OutgoingMessage(IServerLink Link, PartKind Kind, int Id, int Code, string Text, LinkStatus? ThenClose = null)
{
    public static OutgoingMessage Closing(IServerLink link, LinkStatus status) => new(link, default, 0, 0, "", status);

    public void Transmit()
    {
        if (ThenClose is { } status)
        {
            Link.Close(status);
            return;
        }
        foreach (var (data, index, isLast) in OperationBase.Split(Text))
            Link.Send(Kind, new MessagePart(Id, Code, data, index, isLast));
    }
}
