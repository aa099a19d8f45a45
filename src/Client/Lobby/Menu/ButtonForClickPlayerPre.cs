using Engine;

namespace ZarnGame.Client;

/// <summary>A button of the context menu. It follows its entry's check while the menu is open.</summary>
[NeedsRect]
public class ButtonForClickPlayerPre : Component
{
    [Part] public Text showText = null!;
    [Part] public PieceImage showImage = null!;
    [Part] public SceneObject redHint = null!;
    [Part] private ButtonAnimationComponent button = null!;
    [NotCopied] private SubMenuButton? entry;
    [NotCopied] private ShowButtonEnum state;

    public void Init(SubMenuButton shown)
    {
        entry = shown;
        Object.Name = $"{shown.buttonType}";
        showText.Content = shown.text;
        showImage.Piece = $"button color={shown.buttonColor}";
        redHint.Active = shown is { buttonType: SubMenuButtonType.Chat, smallPlayerData.tinyData.haveNewMessage: true };
        ShowState(shown.State);
    }

    public void Onclick_Button()
    {
        var chosen = entry!;
        Screens.ClosePopupDirectly<ClickPlayerSubPanel>(() => chosen.buttonCallBack?.Invoke(chosen));
    }

    protected override void OnFrame()
    {
        if (entry?.State is { } now && now != state) ShowState(now);
    }

    /// <summary>An entry that is no longer possible turns grey instead of leaving, or the others would move under the pointer.</summary>
    private void ShowState(ShowButtonEnum now)
    {
        state = now;
        button.SetInteractable(now is ShowButtonEnum.Interatable or ShowButtonEnum.GrayButInteractable, now == ShowButtonEnum.Interatable);
    }
}
