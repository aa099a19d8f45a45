namespace ZarnGame.Client;

/// <param name="emojiDic">The whole loadout by slot.</param>
public sealed class ChangePlayerEmojiRequestAndResponseHandler(Dictionary<int, string> emojiDic, Action<ChangePlayerEmojiResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerEmojiResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    /// <summary>Changes the loadout at once: if the page opens again before the answer, its next change builds on this one.</summary>
    public override void Send()
    {
        var former = Player.playerUsingEmoji;
        SendAndApply(new ChangePlayerEmojiRequest(emojiDic), Use, player => player.playerUsingEmoji = former);
    }

    private void Use(PlayerData player)
    {
        var key = player.playerDBEntity?.PlayerKey ?? "";
        player.playerUsingEmoji = emojiDic.ToDictionary(static slot => slot.Key, slot => new UsingEmojiDBEntity(key, slot.Key, slot.Value));
    }
}
