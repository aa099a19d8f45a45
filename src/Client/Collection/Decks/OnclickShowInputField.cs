using Engine;

namespace ZarnGame.Client;

/// <summary>Renames the edited deck: shows a text field over its title and writes the result back.</summary>
public class OnclickShowInputField : Component
{
    [Part] private InputField nameField = null!;

    /// <summary>The field starts empty until the deck was renamed once, so that a default name needn't be deleted first.</summary>
    private bool isFirstChangeName = true;

    public bool isShowInput => nameField.Object.Active;

    private DeckTitlePanel deckTitle => GetComponentInParent<DeckTitlePanel>(includeInactive: true)!;

    public void ReSetFirsyChangeFlag() => isFirstChangeName = true;

    public void ShowInputField()
    {
        if (isShowInput) return;
        nameField.Object.Active = true;
        nameField.Propose(isFirstChangeName ? "" : deckTitle.DeckName);
        nameField.Focus();
    }

    /// <summary>Takes what was typed so far. Escape keeps the old name, and so does a text in which nothing is seen.</summary>
    public void FinishEdit()
    {
        if (!isShowInput) return;
        var name = nameField.Value.Trim();
        nameField.Object.Active = false;
        if (Object.World.Input.TakeDown(Key.Escape) || !TypedText.IsVisible(name) || name == deckTitle.DeckName) return;
        deckTitle.SetDeckName(DeckNames.Typed(name));
        isFirstChangeName = false;
    }
}
