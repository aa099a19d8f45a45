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

        Assert.Equal(Enum.GetValues<RoleId>().Except([RoleId.Any]), rows.Select(static row => (RoleId)row.characterId).Distinct().Order());
        Assert.All(rows, static row =>
        {
            var role = (RoleId)row.characterId;
            var name = AudioResource.GetRoleVoice(role, AudioResource.ReactionOf(role, row.characterEvent)!.AudioName);
            Assert.InRange(GameSounds.Voices.Find(name)?.Length ?? 0, 0.3f, 2f);
        });
    }
}
