using System.Collections.Concurrent;

namespace ZarnGame;

/// <summary>What the buff panels show: a carried buff, or a queued dice face.</summary>
public abstract class BuffBase
{
    /// <summary>Both arguments are <c>null</c> outside a battle.</summary>
    /// <param name="player">The holder.</param>
    public abstract string GetRealDesc(PlayerBase? player, BattleModel? dataModel);

    /// <summary>The runtime forgets a type's name at each garbage collection, and making it anew is slow.</summary>
    private static readonly ConcurrentDictionary<Type, string> Names = [];

    /// <summary>The class name, which is the key in the buff table.</summary>
    public virtual string name => Names.GetOrAdd(GetType(), static type => type.Name);

    /// <summary>A number or card drawn on the icon.</summary>
    public virtual int GetIconImageParam() => 0;

    public virtual BuffIconExcelEntity? GetBuffIconExcel() => null;
}
