namespace ZarnGame.Server;

/// <summary>Lets the computer's seats of one room react to the battle with emojis.</summary>
/// <param name="send">Gets the seat, the emoji and the delay.</param>
internal sealed class ComputerEmojis(BattleSetting setting, IReadOnlyList<RoomSeat> seats, Action<int, string, TimeSpan> send)
{
    /// <summary>Below this share of its life a seat fears for it.</summary>
    private const float DangerShare = 0.2f;

    /// <summary>A source of its own, so that emojis don't change the room's dice.</summary>
    private readonly SeededRandom random = new(setting.mapSeed);

    private readonly List<(int Seat, AIUseEmojiDecision Moods)> computers =
        [.. seats.Index().Where(static seat => !seat.Item.IsPerson).Select(seat => (seat.Index, MoodsOf(setting, seat.Index, seat.Item)))];

    public void OnInput(PlayerInputActionBase input) => React((_, moods) => moods.CheckPIACount(input));

    public void OnDamage(ReceiveDamageDA damage, BattleModel model) => OnDamage(
        damage, model.players.ElementAtOrDefault(damage.finalDamage?.receiverIndex ?? -1) is { } hit && hit.currentLife < hit.info.maxLife * DangerShare);

    public void OnDamage(ReceiveDamageDA damage, bool isInDanger) =>
        React((seat, moods) => isInDanger && damage.finalDamage?.receiverIndex == seat ? moods.HandleLethal() : moods.CheckDamageEmoji(damage));

    private static AIUseEmojiDecision MoodsOf(BattleSetting setting, int index, RoomSeat seat)
    {
        var moods = new AIUseEmojiDecision();
        moods.SetDataIsAI(index, setting.playerInfoList[index], seat.PersonalityId);
        return moods;
    }

    private void React(Func<int, AIUseEmojiDecision, (string Emoji, float Wait)> decide)
    {
        foreach (var (seat, moods) in computers)
        {
            (string Emoji, float Wait) choice = ("", 0);
            RandomGenerator.RunWith(random, () => { choice = decide(seat, moods); });
            if (choice.Emoji != "") send(seat, choice.Emoji, TimeSpan.FromSeconds(choice.Wait));
        }
    }
}
