using Engine;

namespace ZarnGame.Client;

/// <summary>An emoji in a chat. It is silent until it is clicked.</summary>
public class EmojiObject : MessageObjectBase
{
    [Part] public SingleEmojiObject emoji = null!;

    public void ShowEmoji() => emoji.PlayAnimationWithSound();

    public void OnClick_Emoji() => ShowEmoji();

    protected override void SubInit(UnionChatLogData logData) => emoji.InitialAtChat(logData.Message);

    protected override void SubInit(string senderName, string message) => emoji.InitialAtChat(UrlBuildAndParse.ResolveEmojiId(message));
}
