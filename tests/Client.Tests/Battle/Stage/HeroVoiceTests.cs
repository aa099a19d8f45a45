/*
 * Checks that the voice table, RoleId, the reactions and the clips agree, with failure messages
 * that name the place to fill.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class HeroVoiceTests
{
    [Fact]
    public void EveryLineThatTheTableSwitchesOnHasAShortClip()
    {
        using var host = new HeadlessHost(320, 180);
        var rows = CharacterDialogVoiceExcelManager.Instance.GetList();

        // Looks from the enum to the table; the rows below are checked the other way round. Any is
        // left out.
        Assert.All(Enum.GetValues<RoleId>().Except([RoleId.Any]), role => Assert.True(
            rows.Exists(row => row.characterId == (int)role), $"{role} stands in RoleId, so it needs rows in CharacterDialogVoiceExcelEntity"));
        // Each step needs the one before: a known role, then its reaction to the event, whose
        // AudioName leads to the clip.
        Assert.All(rows, static row =>
        {
            var role = (RoleId)row.characterId;
            Assert.True(Enum.IsDefined(role), $"Hero {role} has rows in CharacterDialogVoiceExcelEntity, so it needs a name in RoleId");
            var line = AudioResource.ReactionOf(role, row.characterEvent);
            Assert.True(line != null, $"templates/Battle/Sound/Voice.xml doesn't say how {role} takes {row.characterEvent}");
            var name = AudioResource.GetRoleVoice(role, line.AudioName);
            // The pattern fails for null as well, so a missing clip gets the same message as one
            // of the wrong length.
            Assert.True(
                GameSounds.Voices.Find(name) is { Length: >= 0.3f and <= 2f },
                $"{name} needs a speaker and a line in sounds/Heroes.voices, of 0.3 to 2 seconds");
        });
    }
}
