/*
 * Sends messages through protobuf-net and back to see that nothing is lost. Reflection collects
 * the input actions, so a new subclass is tested without being listed here. The tests cover the
 * concrete class of an action, members holding zeros, and tables nested in a battle setting.
 */
using System.Reflection;
using ProtoBuf;
using ProtoBuf.Meta;

namespace ZarnGame;

public class WireFormTests
{
    /// <summary>The reward map is played on the client alone.</summary>
    public static TheoryData<Type> InputActions => [.. typeof(PlayerInputActionBase).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(PlayerInputActionBase)) && type != typeof(InitGameForRewardMapPIAction))];

    /// <summary>Everything that travels between client and server before and during a battle.</summary>
    public static TheoryData<Type> Messages =>
        [.. InputActions.Select(row => row.Data), typeof(BattleSetting), typeof(BattlePlayerInfo), typeof(UsingCardInput)];

    [Theory]
    [MemberData(nameof(InputActions))]
    public void AnInputActionArrivesAsItsOwnClass(Type type)
    {
        var sent = (PlayerInputActionBase)Activator.CreateInstance(type)!;
        // The index must not be zero: a zero is left out, and its loss would go unnoticed.
        sent.playerIndex = 3;

        var received = Serializer.DeepClone(sent);

        // IsType accepts just the exact class, so an action that arrives as its base class fails.
        Assert.IsType(type, received);
        Assert.Equal(3, received.playerIndex);
    }

    // Zeros are not written, so a member that starts with another value must be marked to be written always.
    [Theory]
    [MemberData(nameof(Messages))]
    public void AZeroArrivesAsAZero(Type type)
    {
        var members = ValueMembers(type);
        var sent = Activator.CreateInstance(type)!;
        // If a constructor sets a member to 5 and the sent zero is left out, the receiver keeps
        // the 5.
        foreach (var member in members) member.SetValue(sent, Zero(member.FieldType));

        var received = RuntimeTypeModel.Default.DeepClone(sent);

        Assert.All(members, member => Assert.Equal(Zero(member.FieldType), member.GetValue(received)));
    }

    [Fact]
    public void NestedTablesOfASettingArriveWhole()
    {
        var setting = new BattleSetting();
        // Protobuf has no field type for a map of maps or a map of lists, so such tables need more
        // than a plain member.
        setting.forceStepData[1] = new() { [4] = new() { id = "a", ForceSteps = 5 } };
        setting.startRule.byPlayersParams[0] = ["x", "y"];
        setting.playerInfoList.Add(new BattlePlayerInfo { wonderSkinTable = { [EWonderType.MissileBase] = "gold" } });

        var received = Serializer.DeepClone(setting);

        Assert.Equal(5, received.forceStepData[1][4].ForceSteps);
        Assert.Equal(["x", "y"], received.startRule.byPlayersParams[0]);
        Assert.Equal("gold", received.playerInfoList[0].wonderSkinTable[EWonderType.MissileBase]);
    }

    /// <summary>
    /// Inherited public fields are included; properties and members of other reference types are
    /// not.
    /// </summary>
    private static List<FieldInfo> ValueMembers(Type type) =>
    [
        .. type.GetFields().Where(field => field.GetCustomAttribute<ProtoMemberAttribute>() != null)
            .Where(field => field.FieldType.IsValueType || field.FieldType == typeof(string)),
    ];

    /// <summary>
    /// Text is tested as empty, because protobuf-net does not write null at all.
    /// </summary>
    private static object? Zero(Type type) => type == typeof(string) ? "" : Activator.CreateInstance(type);
}
