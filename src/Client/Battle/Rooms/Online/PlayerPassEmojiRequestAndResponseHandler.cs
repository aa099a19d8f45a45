namespace ZarnGame.Client;

/// <summary>The emoji appears when the room's event comes back.</summary>
public sealed class PlayerPassEmojiRequestAndResponseHandler(string emojiId, Action<PlayerPassEmojiResponse>? callback = null)
    : TemplateRequestAndResponseHandler<PlayerPassEmojiResponse>(callback)
{
    public override void Send() => Send(new PlayerPassEmojiRequest(emojiId));
}
