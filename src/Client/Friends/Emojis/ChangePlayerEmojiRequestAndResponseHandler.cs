namespace ZarnGame.Client;

/// <param name="emojiDic">The whole loadout by slot.</param>
public sealed class ChangePlayerEmojiRequestAndResponseHandler(Dictionary<int, string> emojiDic, Action<ChangePlayerEmojiResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerEmojiResponse>(callback)
{
    public override void Send() => Send(new ChangePlayerEmojiRequest(emojiDic));

    protected override void OnSuccess(ChangePlayerEmojiResponse response) => Player.playerUsingEmoji = response.usingEmoji ?? [];
}
