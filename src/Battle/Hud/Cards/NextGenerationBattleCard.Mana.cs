using Engine;

namespace ZarnGame.Battle;

// Whether the card can be paid for, and whether it is worth it.
public partial class NextGenerationBattleCard
{
    public Text? _cardManaText;

    /// <summary>What turns grey.</summary>
    public List<Graphic> _graphics = [];

    /// <summary>Shown while the card is worth playing.</summary>
    public SceneObject? _usableFrame;

    /// <summary>Darkens a card that is grey, or that would do nothing now.</summary>
    public SceneObject? _unplayableVeil;
    public CardUsableTweener? _usableTweener;
    [NotCopied] private bool _isUseable;

    /// <summary>Whether the "worth playing" pulse has already been shown.</summary>
    [NotCopied] private bool _isCurrentUsable;

    public void SetGray(bool isGray)
    {
        var material = CardLooks.Tone(isGray);
        foreach (var graphic in _graphics) graphic.Material = material;
        CardLooks.Show(_unplayableVeil, isGray);
    }

    public virtual void RefreshMana(PlayerBase caster)
    {
        if (ShowMana(caster) is { } isEnough) SetUsableFrame(isEnough, caster);
    }

    public virtual void RefreshManaAndPlay(PlayerBase caster)
    {
        if (ShowMana(caster) is { } isEnough) SetUsableFrameAndPlay(isEnough, caster);
    }

    /// <returns>Whether that has changed.</returns>
    public bool SetUsableFrame(bool isManaEnough, PlayerBase caster)
    {
        var before = _isUseable;
        _isUseable = IsRecommandToUseThisCard(isManaEnough, caster);
        if (!_isUseable) CardLooks.Show(_usableFrame, false);
        // Between two glowing cards, one without a glow of its own seems to have one.
        if (isManaEnough && _usableFrame != null) CardLooks.Show(_unplayableVeil, !_isUseable);
        return before != _isUseable;
    }

    public void SetUsableFrameAndPlay(bool isManaEnough, PlayerBase caster)
    {
        SetUsableFrame(isManaEnough, caster);
        if (!_isUseable || _isCurrentUsable) return;
        _isCurrentUsable = true;
        Fire("Effective");
    }

    /// <summary>Also used in turns in which nothing can be played.</summary>
    public void SetUsableState(bool isManaEnough)
    {
        if (ClientBattleControllerBase.Instance?.GetSelfPlayerBase() is { } self) SetUsableFrame(isManaEnough, self);
        else _isUseable = isManaEnough;
    }

    /// <summary>Whether the card is affordable, would have an effect now, and has a target within reach.</summary>
    public bool IsRecommandToUseThisCard(bool isManaEnough, PlayerBase caster) =>
        isManaEnough && card is not null && ClientBattleControllerBase.Instance is { } battle && card.IsEffective(battle.dataModel, caster)
        && (battle.dataModel.currentPlayerIndex != caster.playerIndex || !card.IsUsedUp(battle.dataModel) && card.HasTarget(battle));

    public void ShowUsableFrame() => CardLooks.Show(_usableFrame, _isUseable);

    /// <summary>Pulses and then frames a card that is worth playing.</summary>
    public async Task WaitUsableSetted(CancellationToken cancel)
    {
        // Without a frame it is a card that can't be played yet, such as the deck's.
        if (!_isUseable || _usableFrame == null) return;
        if (_usableTweener != null)
        {
            await _usableTweener.Play(cancel);
            if (this == null) return;
            _usableTweener.Rewind();
        }
        // The card may have been played while it pulsed.
        ShowUsableFrame();
    }

    /// <returns>Nothing without a card.</returns>
    private bool? ShowMana(PlayerBase caster)
    {
        if (card is null) return null;
        _generalCard.RefreshNumbers(InfoOf(card, caster));
        var isEnough = caster.currentMana >= card.GetCost();
        if (_cardManaText != null)
            _cardManaText.Color = isEnough ? BattleDisplayUtilities.BATTLECARD_MANA_ENOUGH : BattleDisplayUtilities.BATTLECARD_MANA_NOTENOUGH;
        SetGray(!isEnough);
        return isEnough;
    }
}
