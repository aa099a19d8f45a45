/*
 * Turns a named event into a character's reaction. PerformanceAll plays the sounds, sets the
 * animation trigger and, if the role has audio parameters, adds a speech bubble and an effect;
 * PerformanceUltimate leaves the effect out. SetWinner ends a battle by running PerformanceAll for
 * the players still on the board. The trigger travels as text because it also names the voice, the
 * animation and the words, and it is parsed back to CharacterEvent where the enum is needed.
 */
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>How characters take what happens: voice, sound, movement, words and an effect.</summary>
public partial class DisplayerHandler
{
    /// <param name="effectName">null for the event's default effect.</param>
    public void PerformanceAll(int characterID, BattleCharacter battleCharacter, CharacterEvent trigger, string? effectName = null) =>
        PerformanceAll(characterID, battleCharacter, $"{trigger}", effectName);

    /// <param name="trigger">The name of a <see cref="CharacterEvent"/>.</param>
    public void PerformanceAll(int characterID, BattleCharacter battleCharacter, string? trigger, string? effectName = null)
    {
        if (trigger is null || !ShowsValues) return;
        Sound(characterID, trigger);
        battleCharacter.SetAnimTriggerEvent(trigger);
        // A role without audio parameters gets neither words nor effect, even if effectName was
        // passed; sound and animation have been started by then.
        if (AudioResource.RoleAudioParam(AudioResource.RoleOf(characterID)) is not { } reactions) return;
        Say(battleCharacter, reactions, trigger);
        ShowReaction(battleCharacter, effectName ?? EffectOf(trigger));
    }

    /// <summary>Without an effect: the skill has its own.</summary>
    public void PerformanceUltimate(int characterID, BattleCharacter battleCharacter, string? trigger, string? effectName = null)
    {
        if (trigger is null) return;
        // Quiet drops voice, sound and words but not the animation trigger, whereas PerformanceAll
        // sets no trigger either when it shows nothing.
        if (!IsQuiet)
        {
            Sound(characterID, trigger);
            if (AudioResource.RoleAudioParam(AudioResource.RoleOf(characterID)) is { } reactions) Say(battleCharacter, reactions, trigger);
        }
        battleCharacter.SetAnimTriggerEvent(trigger);
    }

    /// <summary>One side cheers, the others are sad.</summary>
    public void SetWinner(ClientBattleControllerBase controller, int winnerRace)
    {
        // False sorts before true and the sort is stable, so winners react first: with winnerRace
        // 2, players of the races 1, 2, 1 come as 2, 1, 1.
        foreach (var player in controller.dataModel.players.OrderBy(player => player.info.belongRace != winnerRace))
        {
            // Players who died earlier have left the board.
            if (player.currentSlot is null || controller.GetCharacter(player.playerIndex) is not { } character) continue;

            // A vehicle or a skill may have hidden the figure, and its end isn't shown any more.
            character.Object.Active = true;
            character.SetCharAndBuffRigVisible(true);
            var hasWon = player.info.belongRace == winnerRace;
            // Also ends the icy look, which would otherwise stay on the figure while it cheers or
            // falls.
            SetSpecialEffect(character, ESpecialEffect.Freeze, false);
            character.FaceAudience();
            PerformanceAll(player.info.playerDeck.CharacterCardId, character, hasWon ? CharacterEvent.Win : CharacterEvent.Lose);
            if (!hasWon) character.SetAnimFall();
        }
    }

    private static void Sound(int characterID, string trigger)
    {
        if (!IsHeard) return;
        AudioManager.Instance.PlayVoice(characterID, trigger, loop: false, delay: 0, cut: false);
        // A trigger that doesn't parse as a CharacterEvent still has its voice, but no event
        // sound.
        if (Enum.TryParse<CharacterEvent>(trigger, out var known)) AudioManager.Instance.PlaySound(known);
    }

    private void Say(BattleCharacter character, RoleAudioFaceParam reactions, string trigger)
    {
        if (reactions.Find(trigger) is { } reaction) SetSpeakBubble(character, reaction.TextId);
    }

    /// <summary>
    /// Null for text that doesn't parse; ShowReaction passes that on to SetEffect in its default
    /// case.
    /// </summary>
    private static string? EffectOf(string trigger) =>
        Enum.TryParse<CharacterEvent>(trigger, out var known) ? AudioResource.GetEffectName(AudioResource.GetTriggerEvent(known)) : null;

    private void ShowReaction(BattleCharacter character, string? effectName)
    {
        switch (effectName)
        {
            case nameof(ESpecialEffect.Freeze):
                SetSpecialEffect(character, ESpecialEffect.Freeze, true);
                break;
            case nameof(ESpecialEffect.Secret):
                SetSpecialEffect(character, ESpecialEffect.Secret, true);
                break;
            // These two show nothing here. Without this case they would reach the default and be
            // played as effects on the cell.
            case nameof(ESpecialEffect.Corvin) or nameof(ESpecialEffect.FatigueBomb):
                break;
            default:
                if (character.playerBaseData.currentSlot is { } slot) SetEffect(effectName, new Vector2(slot.x, slot.y));
                break;
        }
    }
}
