/*
 * Answers battle events such as damage, a lethal check or a played action with an emoji.
 * AIUseEmojiDecision picks the emoji and a delay, SendAIEmoji applies the limits of mode and
 * settings, and ForceSendEmoji shows it through the battle clock. SetData must run first, since it
 * tells the decision object whose seat this is.
 */
namespace ZarnGame;

// Lets the AI send emojis like a person. They are shown on this device only.
public abstract partial class AIBattleInputBase
{
    private readonly AIUseEmojiDecision emojiController = new();

    public override void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        base.SetData(ownPlayer, controller);
        emojiController.SetDataIsAI(ownPlayer.playerIndex, ownPlayer.info);
    }

    public override void OnReceiveDamage(PlayerBase targetPlayer, ReceiveDamageDA da) => SendAIEmoji(emojiController.CheckDamageEmoji(da));

    public override void OnCheckLethal() => SendAIEmoji(emojiController.HandleLethal());

    public override void PIACombo(PlayerInputActionBase pia) => SendAIEmoji(emojiController.CheckPIACount(pia));

    private void SendAIEmoji((string Emoji, float Wait) choice)
    {
        if (controller.battleSetting.gameMode == EGameMode.PvAI && GameDefinitions.Instance.ALLOW_EMOTES) ForceSendEmoji(choice.Emoji, choice.Wait);
    }

    /// <summary>Sends the emoji even if the game mode forbids it.</summary>
    public override void ForceSendEmoji(string emojiId, float waitTime)
    {
        // The speaker is the first AI in the player list. Without one, or with an empty emoji id,
        // nothing is scheduled.
        var speaker = controller.battleSetting.playerInfoList.FindIndex(static info => info.isAI);
        if (emojiId.Length > 0 && speaker >= 0) controller.clock.After(waitTime, () => controller.ShowEmoji(speaker, emojiId));
    }
}
