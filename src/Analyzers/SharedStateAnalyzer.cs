/*
 * Finds static state in the assemblies Ui, Battle, Client and Server and reports it as TF0010.
 * CheckMembers judges declarations: whether a static member can be assigned or is kept for each
 * thread. CheckCall and CheckAssignment judge use, since a readonly field can still hold a
 * collection that changes; both leave the decision to CheckChangeOf. The callbacks share only
 * constant data and may run concurrently.
 */
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Analyzers;

/// <summary>
/// Several clients and servers run in one process, so neither may keep state in a static or in a thread. Refuses static
/// fields, properties and events that can be assigned, thread-local storage, and changes to a static collection.
/// Caches of things that never change stay possible with <c>Lazy</c> and <c>ConcurrentDictionary</c>.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class SharedStateAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "TF0010",
        "State shared between clients or servers",
        "'{0}' would be shared by all clients and servers of a process or thread; keep it in World.System<T>(), a WorldLocal<T> or the GameContext",
        "Correctness",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    /// <summary>
    /// Matched by method name alone. The type that the method belongs to is judged afterwards,
    /// through the field it is called on.
    /// </summary>
    private static readonly ImmutableHashSet<string> Mutators = ImmutableHashSet.Create(
        "Add", "AddRange", "TryAdd", "Insert", "Remove", "RemoveAt", "RemoveAll", "Clear", "Sort", "Enqueue", "Dequeue", "TryDequeue", "Push", "Pop", "TryPop");

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(static start =>
        {
            // In any other assembly no action is registered, so nothing there is reported.
            if (start.Compilation.AssemblyName is not ("Ui" or "Battle" or "Client" or "Server")) return;
            start.RegisterSymbolAction(CheckMembers, SymbolKind.NamedType);
            start.RegisterOperationAction(CheckCall, OperationKind.Invocation);
            start.RegisterOperationAction(CheckAssignment, OperationKind.SimpleAssignment, OperationKind.CompoundAssignment, OperationKind.CoalesceAssignment);
        });
    }

    // By type and not by field, because that includes the backing fields of properties.
    private static void CheckMembers(SymbolAnalysisContext context)
    {
        foreach (var member in ((INamedTypeSymbol)context.Symbol).GetMembers().Where(static member => member.IsStatic))
        {
            // A static auto-property shows up as its backing field; the associated symbol turns
            // that into the property, whose name and place the reader knows. An event counts only
            // if the compiler writes its accessors, because then it stores its handlers itself.
            // Nested types and methods give null; nested types get a call of their own.
            var shared = member switch
            {
                IFieldSymbol field when IsShared(field) => field.AssociatedSymbol ?? field,
                IEventSymbol { AddMethod.IsImplicitlyDeclared: true } => member,
                _ => null,
            };
            if (shared is not null) context.ReportDiagnostic(Diagnostic.Create(Rule, shared.Locations[0], shared.Name));
        }
    }

    /// <summary>
    /// A get-only property passes, as its backing field is readonly. ThreadLocal is refused even
    /// when readonly, because the value behind the fixed reference still differs by thread.
    /// </summary>
    private static bool IsShared(IFieldSymbol field) =>
        !(field.IsReadOnly || field.IsConst)
        || field.Type.Name == "ThreadLocal"
        || field.GetAttributes().Any(static attribute => attribute.AttributeClass?.Name == "ThreadStaticAttribute");

    private static void CheckCall(OperationAnalysisContext context)
    {
        var call = (IInvocationOperation)context.Operation;
        // Static methods have no instance, and neither have extension methods called as such;
        // CheckChangeOf gets null for them and returns.
        if (Mutators.Contains(call.TargetMethod.Name)) CheckChangeOf(call.Instance, context);
    }

    private static void CheckAssignment(OperationAnalysisContext context)
    {
        // Writing an element leaves the field itself unassigned, so CheckMembers can't see it.
        // Lists and dictionaries are written through an indexer, arrays through an operation of
        // their own. Assigning the field directly needs no case: only a field that isn't readonly
        // allows it outside static initialisation, and that is reported at its declaration.
        switch (((IAssignmentOperation)context.Operation).Target)
        {
            case IPropertyReferenceOperation { Property.IsIndexer: true } indexer: CheckChangeOf(indexer.Instance, context); break;
            case IArrayElementReferenceOperation element: CheckChangeOf(element.ArrayReference, context); break;
        }
    }

    private static void CheckChangeOf(IOperation? collection, OperationAnalysisContext context)
    {
        // A static constructor runs once, so filling a table there is initialisation and not
        // shared state.
        if (context.ContainingSymbol is IMethodSymbol { MethodKind: MethodKind.StaticConstructor }) return;
        if (collection is not IFieldReferenceOperation { Field: { IsStatic: true } field }) return;
        // The namespace separates ordinary collections from the concurrent and immutable ones,
        // which live elsewhere and pass. Arrays are tested apart because an array type has no
        // namespace.
        if (field.Type is IArrayTypeSymbol || field.Type.ContainingNamespace?.ToDisplayString() == "System.Collections.Generic")
        {
            context.ReportDiagnostic(Diagnostic.Create(Rule, context.Operation.Syntax.GetLocation(), field.Name));
        }
    }
}
