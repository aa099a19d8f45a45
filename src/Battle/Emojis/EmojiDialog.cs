using Engine;

namespace ZarnGame.Battle;

/// <summary>The part of a player's bubble that shows their emoji.</summary>
public class EmojiDialog : DialogSubBase
{
    [Part] public SingleEmojiObject emojiOB = null!;

    [NotCopied] private string emojiID = "";

    public void SetEmojiID(string id) => emojiID = id;

    public override void OnShow() => emojiOB.InitialAtBattle(emojiID);

    protected override void OnCreated()
    {
        type = EDialogSubType.Emoji;
        showTime = GameDefinitions.Instance.EMOJI_SHOWTIME;
    }
}
