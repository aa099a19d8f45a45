/*
 * Initial must hand over the executor before a click can open the bar; until then clicks do
 * nothing. It also hides the button where emotes aren't allowed. BattleEmojiPanel calls Refresh
 * after it changes the mute setting, since the icon doesn't follow by itself.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Opens the battle's emoji bar, and shows whether the others are muted.</summary>
[NeedsRect]
public class BattleEmojiBtn : Component
{
    [Part] public SceneObject muteOB = null!;

    [NotCopied] private BattleInputExecutorBase? inputExecutor;

    public void Initial(BattleInputExecutorBase executor)
    {
        inputExecutor = executor;
        Object.Active = GameDefinitions.Instance.ALLOW_EMOTES;
        Refresh();
    }

    public void Refresh() => muteOB.Active = ClientDataController.Instance.clientLocalData.useEmojiMute;

    public void OnClick_Emoji()
    {
        if (inputExecutor is not null) OverlapUIManager.Instance.ShowBar<BattleEmojiPanel>().InsertInputExceutor(inputExecutor);
    }
}
